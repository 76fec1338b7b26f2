import { type Rows, refuse, type Visit } from '../ask'

/** What a visitor meets before signing in. */
export const visitors: Rows<Visit> = {
  'get get-app-data': ({ school }) => school.appData,
  'get guest-login': ({ params, school }) => ({
    authentication_key: `guest-${params.unique_device_id}`,
    school_id: school.appData.school_id,
    unique_device_id: params.unique_device_id,
    user_id: 900,
    user_type: 'lv_guest',
  }),
  'post login': ({ params, school }) => {
    const account = school.accounts.find(({ username }) => username === params.username)
    if (!account || account.password !== params.password) refuse('Incorrect username or password.')
    const { tokens, user } = account
    return {
      user_data: { ...user, authentication_key: tokens.next() },
      userType: user.userType,
      userId: user.user_id,
    }
  },
}
