import { flag, listOf, number, openRecordOf, or, recordOf, text, type Kind, type Of } from '@/lib/kinds'

/** A name or id. The service may send a value that has only digits as a number. */
const textOrDigits: Kind<string> = (found) => text(typeof found === 'number' ? String(found) : found)

/** Data that the reader can change. Undeclared fields are kept, because requests send the whole object back. */
const userMetadata = openRecordOf({
  first: textOrDigits,
  last: textOrDigits,
  /** Name shown beside the reader's comments. Empty until the reader has chosen one. */
  nickname: textOrDigits,
  /** "true" after the reader has chosen the name in the app. */
  updated_nickname: text,
  /** User id for the comment service, if it differs from `user_id`. */
  screen_name_id: textOrDigits,
  /** "on" or "off", like `user_weathernewsletter`. */
  user_newsletter: text,
  user_weathernewsletter: text,
  custom_picture: text,
  /** `openweb` is the date when the reader accepted the comment service's terms. */
  termsAndCondition: openRecordOf({ openweb: text }),
})
export type UserMetadata = Of<typeof userMetadata>

/** Account in the format of the profile service. */
export const userAccount = recordOf({
  user_id: or(text, ''),
  email: or(text, ''),
  email_verified: or(flag, false),
  picture: text,
  created_at: text,
  last_password_reset: text,
  logins_count: number,
  /** Sign-in methods of the account. The first one determines how the account is shown. */
  identities: listOf(recordOf({ connection: or(text, ''), user_id: text, isSocial: or(flag, false) })),
  app_metadata: recordOf({ registration_method: text }),
  /** Missing in some new accounts. */
  user_metadata: or(userMetadata, {}),
})
export type UserAccount = Of<typeof userAccount>

/** Whether a newly signed-in account must be merged with an older one, and the URL of the page that does this. */
export const mergeStatus = or(recordOf({ mergeRequired: or(flag, false), mergePageUrl: or(text, '') }), {
  mergeRequired: false,
  mergePageUrl: '',
})
export type MergeStatus = Of<typeof mergeStatus>
