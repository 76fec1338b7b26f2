import Constants from 'expo-constants'

/** What makes a build the app of one school: the data of one file in `brands/`. */
export interface Brand {
  name: string
  color: string
  /** The school service's name for this app (its `appId`); not the stores' application id. */
  schoolId: string
  developmentSchoolId: string
  /** One app for many schools: it asks for the school first. */
  universal: boolean
  /** Speaks to the sample school. */
  sample: boolean
  hosts: { main: string; node: string }
  /** Of the cloud camera service: a camera on one of them is a web page, any other a stream. */
  cameraHosts?: { user: string; player: string }
  updateChannel: string
  googleClientId: string
  /** How long the school keeps personal data, in its own words, for the privacy policy. */
  policy: string
  /** Who runs the app, for people who need help with it. */
  support: { phone: string; email: string; site: string }
  /** An account that greets with its picture whoever confirms their e-mail address. */
  checkAccount?: { username: string; password: string; unique_device_id: string }
}

export const brand = Constants.expoConfig?.extra?.brand as Brand
