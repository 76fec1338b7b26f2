import { area as prototypes } from '../src/screens/prototypes/routes'

/** The rules of the walk that a screen may be excused from. */
type Rule =
  /** Something stands below the top bar. */
  | 'has content'
  /** A button leads back. */
  | 'has a way back'
  /** Half a minute after the school has fallen silent, what was loading has failed, and can be tried again. */
  | 'gives up in time'
  /** A refused save keeps the screen, and is told. */
  | 'heeds a refusal'
  /** A button that saves or deletes asks the school, or says why not. */
  | 'asks the school'
  /** A button with such a name is pressed at all; these are named "Route: Button". */
  | 'is pressed'

const exceptions: [rule: Rule, reason: string, names: string[]][] = [
  ['has content', 'It holds a place, and has nothing but its header.', ['MapScreen']],
  ['has content', 'It is one low card, right under its header.', ['InstaStats']],
  ['has a way back', 'The app begins here.', ['GuestLogin', 'DomainAuth', 'BrokenScreen']],
  [
    'has a way back',
    'An applicant’s pages stand in place of the home: their buttons lead on, or start the app anew.',
    ['AdmissionConfirmed', 'AdmissionRejected', 'PaymentSuccess', 'PaymentFailed'],
  ],
  [
    'has a way back',
    'It has no header: the system’s own back action leaves it.',
    ['DayActivities', 'DayRoutines', 'DayConfigurations', 'Portfolio'],
  ],
  [
    'gives up in time',
    'The school may take two minutes to make the report.',
    ['Report', 'ReportStudentView'],
  ],
  ['gives up in time', 'What loads there comes from another server.', ['YoutubePlayer']],
  ['gives up in time', 'It does without the answer.', ['Email']],
  ['gives up in time', 'It asks for one thing after the other.', ['DayCareMain', 'MyAttendance']],
  ['heeds a refusal', 'Google has signed the user in, whatever the school says.', ['SignInGoogle']],
  ['heeds a refusal', 'The payment is booked already.', ['PaymentSuccess']],
  [
    'asks the school',
    'The service has no call for this form.',
    ['AddAttributesDesignation', 'FeeConfig', 'SampleEventForm', 'StaffResetPassword'],
  ],
  ['asks the school', 'The service has no call for a prototype.', Object.keys(prototypes.staff ?? {})],
  ['is pressed', 'It opens the phone’s file picker.', ['EditFee: Change Logo']],
  [
    'is pressed',
    'It only takes a row, or one of several like chips, out of its form.',
    ['FeeConfiguration: Delete', 'AddVirtualClass: Remove A', 'AddEvents: Remove A', 'AddEvents: Remove B'],
  ],
]

export const isExcused = (name: string, from: Rule) =>
  exceptions.some(([rule, , names]) => rule === from && names.includes(name))

/** The routes that the table names; one that is gone must leave it. */
export const excusedRoutes = exceptions.flatMap(([, , names]) => names.map(name => name.split(':')[0]))
