/** The reader's own data; it is written back whole. */
export type UserMetadata = {
  first?: string
  last?: string
  /** The name shown beside comments; empty until chosen. */
  nickname?: string
  /** "true" once the reader has chosen the name in the app. */
  updated_nickname?: string
  /** The user id for the comment service, where it differs from `user_id`. */
  screen_name_id?: string
  user_newsletter?: 'on' | 'off'
  user_weathernewsletter?: 'on' | 'off'
  custom_picture?: string
  /** `openweb` holds when the comment service's terms were accepted. */
  termsAndCondition?: { openweb?: string }
  [key: string]: unknown
}

/** The account as the profile service keeps it. */
export type UserAccount = {
  user_id: string
  email: string
  email_verified: boolean
  picture?: string
  created_at?: string
  last_password_reset?: string
  logins_count?: number
  /** The first linked identity decides. */
  identities?: { connection: string; user_id?: string; isSocial: boolean }[]
  app_metadata?: { registration_method?: string }
  user_metadata: UserMetadata
}
