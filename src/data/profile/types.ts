import { flag, listOf, number, openRecordOf, or, recordOf, text, type Kind, type Of } from '@/lib/kinds'

/** A name or an id that may come as a number when it has digits alone. */
const textOrDigits: Kind<string> = (found) => text(typeof found === 'number' ? String(found) : found)

/** The reader's own data; it is written back whole. */
const userMetadata = openRecordOf({
  first: textOrDigits,
  last: textOrDigits,
  /** The name shown beside comments; empty until chosen. */
  nickname: textOrDigits,
  /** "true" once the reader has chosen the name in the app. */
  updated_nickname: text,
  /** The user id for the comment service, where it differs from `user_id`. */
  screen_name_id: textOrDigits,
  /** "on" or "off", as the next one. */
  user_newsletter: text,
  user_weathernewsletter: text,
  custom_picture: text,
  /** `openweb` holds when the comment service's terms were accepted. */
  termsAndCondition: openRecordOf({ openweb: text }),
})
export type UserMetadata = Of<typeof userMetadata>

/** The account as the profile service keeps it. */
export const userAccount = recordOf({
  user_id: or(text, ''),
  email: or(text, ''),
  email_verified: or(flag, false),
  picture: text,
  created_at: text,
  last_password_reset: text,
  logins_count: number,
  /** The first linked identity decides. */
  identities: listOf(recordOf({ connection: or(text, ''), user_id: text, isSocial: or(flag, false) })),
  app_metadata: recordOf({ registration_method: text }),
  /** A new account may come without any. */
  user_metadata: or(userMetadata, {}),
})
export type UserAccount = Of<typeof userAccount>

/** Whether the account of a new sign-in must be merged with an older one, and on which page. */
export const mergeStatus = or(recordOf({ mergeRequired: or(flag, false), mergePageUrl: or(text, '') }), {
  mergeRequired: false,
  mergePageUrl: '',
})
export type MergeStatus = Of<typeof mergeStatus>
