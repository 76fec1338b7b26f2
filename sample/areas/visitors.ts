/*
 * Serves visitors who have not signed in: finding a school, logging in or entering as a guest,
 * sending an enquiry and looking up centres. Most answers are read from the school or from the
 * fixed list of apps; an enquiry is handed to the school. The centre pages build on each other:
 * state, then city, then school, each narrowing the centres of one franchise by what was chosen
 * before.
 */
import { done, matching, type Rows, refuse, required, type Visit } from '../ask'
import { guest } from '../school/accounts'
import { appDataOf, apps, contactOf } from '../school/centres'
import { guestForm, officeForm } from '../school/enquiryForms'

/**
 * Repeated names are dropped in order of first appearance, so "Goa, Kerala, Goa" gives 1 for Goa
 * and 2 for Kerala. The ids are mere positions and change with the list, which is why the next
 * step filters by name.
 */
const options = (names: Iterable<string>) =>
  [...new Set(names)].map((name, index) => ({ id: index + 1, name }))
/**
 * Refuses a missing id as well as an unknown one.
 */
const appCalled = (id: string | undefined) =>
  apps.find(app => app.id === id) ?? refuse('No school answers to this name.')
/**
 * An unknown or missing franchise gives no centres instead of a refusal, so the dropdowns just
 * stay empty.
 */
const centresOf = ({ params }: Visit) =>
  apps.find(({ franchise }) => String(franchise) === params.franchiser_id)?.centres ?? []

/** What a visitor meets before signing in. */
export const visitors: Rows<Visit> = {
  'get get-app-data': ({ params, school }) => {
    // No id, or the school's own, gives the running school's data, including changes made through
    // the controls; other ids go to the list of apps.
    if (!params.appId || params.appId === school.appData.app_id) return school.appData
    return appDataOf(appCalled(params.appId))
  },
  'get app/school-search': ({ params }) => {
    // An empty search returns every app.
    return matching(apps, params.search).map(({ name, id }) => ({ name, app_id: id }))
  },
  'get app/get-news-detail': () => [
    {
      image: '/files/scene/7.png',
      description: 'Our garden has won the city’s Green School prize. Come and see it!',
    },
  ],
  'get guest-login': ({ params, school }) => ({
    authentication_key: `guest-${params.unique_device_id}`,
    school_id: school.appData.school_id,
    unique_device_id: params.unique_device_id,
    user_id: guest.user.user_id,
    user_type: guest.user.userType,
  }),
  'post login': ({ params, school }) => {
    const account = school.accounts.find(({ username }) => username === params.username)
    // An unknown user name and a wrong password get the same message, so the reply doesn't tell
    // which it was.
    if (!account || account.password !== params.password) refuse('Incorrect username or password.')
    const { tokens, user } = account
    // The key is asked of the account's tokens at each login and set after the spread, so it
    // replaces a key that the user's data may hold.
    return {
      user_data: { ...user, authentication_key: tokens.next() },
      userType: user.userType,
      userId: user.user_id,
    }
  },
  'get add-guest': ({ params }) => {
    // Takes exactly ten digits, or text without spaces around an "@", so "a@b" passes. A missing
    // value is tested as an empty text and refused.
    if (!/^(\d{10}|\S+@\S+)$/.test(params.phone ?? '')) refuse('Please enter a valid mobile number or email.')
    return { phone: params.phone, school_id: params.school_id, authentication_key: params.authentication_key }
  },

  'get get-program-type': () => [
    { id: 'school', name: 'School', label: 'School', value: 'school' },
    { id: 'daycare', name: 'Daycare', label: 'Daycare', value: 'daycare' },
  ],
  'get get-enquiry-source-dropdown': ({ school }) => school.lists['enquiry-source'].rows,
  'get get-enquiry-class-dropdown': ({ school }) => school.classes.map(({ id, name }) => ({ id, name })),
  'get get-class-dropdown': ({ school }) => school.classes.map(({ id, name }) => ({ id, name })),
  'get website-tc-section': ({ params, school }) =>
    school.classes.find(({ id }) => String(id) === params.class_id)?.sections ?? [],
  'get plugin/get-enroll-data': ({ params }) => ({
    school_list: appCalled(params.appId || 'alpha').centres.map(({ id, name }) => ({ school_id: id, name })),
  }),
  'get student-enquiry-form-view': ({ params }) =>
    params.form_type === '1' ? JSON.stringify(officeForm) : guestForm,
  'post guest-admission-enquiry': ({ params, school }) => {
    // Checked first, so an enquiry lacking one of the three never reaches the school.
    required(params, 'student_name', 'mobile', 'branch_id')
    school.enquire(params)
    return done('Thank you! We will call you within two working days.')
  },

  'get our-centers-state-dropdown': visit => options(centresOf(visit).map(({ state }) => state)),
  'get our-centers-city-dropdown': visit =>
    options(
      centresOf(visit)
        .filter(({ state }) => state === visit.params.state)
        .map(({ city }) => city),
    ),
  'get our-centers-school-dropdown': visit =>
    centresOf(visit)
      .filter(({ city }) => city === visit.params.city)
      .map(({ id, name }) => ({ id, name })),
  'get our-centers-school-details': visit =>
    centresOf(visit)
      .filter(({ id }) => String(id) === visit.params.school_id)
      .map(contactOf),
}
