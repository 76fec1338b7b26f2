/** The service sends ids as numbers or as texts. */
export type Id = string | number

export const sameId = (one: unknown, other: unknown) =>
  one != null && other != null && String(one) === String(other)

/** Whether an id names something. The service also keeps 0 where nothing was chosen. */
export const isId = (id: unknown) => id != null && Number(id) !== 0

/** A user as the service describes them, kept whole. */
export interface UserRecord {
  user_id?: Id
  authentication_key?: string
  /** "lv_parent", "lv_student", "lv_staff", "lv_schooladmin", "lv_franchisee" or "lv_guest", in either field. */
  userType?: string
  user_type?: string
  crud_rights?: Record<string, unknown>
  date_restriction?: unknown
  rights?: unknown
  school_id?: Id
  franchiser_id?: Id
  student_id?: Id
  name?: string
  email?: string
  mobile?: string
  phone?: string
  image?: string
  class_name?: string
  section_name?: string
  school_name?: string
  school_logo?: string
  designation_name?: string
  daycare_category?: string
  student_code?: string
  birthday?: number | string
  /** "0" while the school waits for details that `kyc_preference` 1 asks for. */
  is_verified?: number | string
  kyc_preference?: number | string
  tech_support_number?: string
  tech_support_email?: string
  [field: string]: unknown
}

/** An account that is stored on this phone. */
export interface Account {
  isloggedIn: boolean
  userData: UserRecord
}

/** What the service knows about the school whose app this is, kept whole. */
export interface SchoolRecord {
  app_status?: string | number
  app_name?: string
  app_title?: string
  app_logo?: string
  app_icon?: string
  app_skin_color?: string
  app_phone?: string
  app_email?: string
  app_address?: string
  whatsapp_no?: string
  map_embeded_link?: string
  latitude?: string | number
  longitude?: string | number
  about_us?: string | null
  android_link?: string
  ios_link?: string
  school_id?: Id
  franchiser_id?: Id
  center_count?: string | number
  guest_screen?: string | number
  server_maintenance_status?: unknown
  [field: string]: unknown
}

/** A class, a subject or whatever else the service lists for a choice. */
export interface Choice {
  id: Id
  name: string
  [field: string]: unknown
}

export const nameOf = (choices: Choice[], id: unknown) => choices.find(each => sameId(each.id, id))?.name
