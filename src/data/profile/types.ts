import {
  boolean,
  listOf,
  number,
  openRecordOf,
  withDefault,
  recordOf,
  string,
  type Parser,
  type Parsed,
} from '@/lib/parsers'

/** A name or id. If it has only digits, the service may send it as a number. */
const stringOrNumber: Parser<string> = (found) => string(typeof found === 'number' ? String(found) : found)

/** The reader's own data. Undeclared fields are kept, because requests send the whole object back. */
const userMetadata = openRecordOf({
  first: stringOrNumber,
  last: stringOrNumber,
  /** Name shown beside the reader's comments. Empty until the reader has chosen one. */
  nickname: stringOrNumber,
  /** "true" after the reader has chosen the name in the app. */
  updated_nickname: string,
  /** User id for the comment service, if it differs from `user_id`. */
  screen_name_id: stringOrNumber,
  /** "on" or "off", like `user_weathernewsletter`. */
  user_newsletter: string,
  user_weathernewsletter: string,
  custom_picture: string,
  /** `openweb` is the date when the reader accepted the comment service's terms. */
  termsAndCondition: openRecordOf({ openweb: string }),
})
export type UserMetadata = Parsed<typeof userMetadata>

export const userAccount = recordOf({
  user_id: withDefault(string, ''),
  email: withDefault(string, ''),
  email_verified: withDefault(boolean, false),
  picture: string,
  created_at: string,
  last_password_reset: string,
  logins_count: number,
  /** Sign-in methods of the account. Screens use only the first one. */
  identities: listOf(
    recordOf({ connection: withDefault(string, ''), user_id: string, isSocial: withDefault(boolean, false) }),
  ),
  app_metadata: recordOf({ registration_method: string }),
  /** Missing in some new accounts. */
  user_metadata: withDefault(userMetadata, {}),
})
export type UserAccount = Parsed<typeof userAccount>

/** Whether a newly signed-in account must be merged with an older one, and the URL of the page that does this. */
export const mergeStatus = withDefault(
  recordOf({ mergeRequired: withDefault(boolean, false), mergePageUrl: withDefault(string, '') }),
  {
    mergeRequired: false,
    mergePageUrl: '',
  },
)
export type MergeStatus = Parsed<typeof mergeStatus>
