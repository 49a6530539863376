import { selectCommentCountDomain } from '@/config'
import { required, number, recordOf, dictionaryOf } from '@/lib/parsers'
import { sendRequest, type HttpClient } from '../http'
import { getOpenWebEndpoint } from '../profile/endpoints'
import type { UserAccount } from '../profile/types'
import { encodeSignOn } from './encodeSignOn'

const countResponse = recordOf({
  counts: dictionaryOf(recordOf({ comments: required(number), replies: required(number) })),
})

/** Returns a post's number of comments and replies as a string. Empty if the number can't be loaded. */
export async function requestMessagesCount(
  client: HttpClient,
  postId?: string,
  spotId?: string,
): Promise<string | undefined> {
  if (!postId || !spotId) return undefined
  try {
    const response = await client.fetchV2({
      url: `${selectCommentCountDomain()}/messages-count?spot_id=${spotId}&posts_ids=${postId}`,
      headers: { 'x-spot-id': spotId },
    })
    const count = countResponse(response)?.counts?.[`${spotId}_${postId}`]
    return count ? String(count.comments + count.replies) : ''
  } catch {
    return ''
  }
}

/** Exchanges the comment service's sign-on code A for code B. If this fails, rejects without logging the error. */
export async function requestOpenWebCodeB(
  account: UserAccount,
  property: string,
  codeA: string,
): Promise<string> {
  try {
    return await sendRequest<string>({
      url: getOpenWebEndpoint(),
      method: 'POST',
      headers: { 'Content-Type': 'text/plain' },
      body: encodeSignOn(account, property, codeA),
      allowsPlainText: true,
    })
  } catch (error) {
    throw `Error getting OpenWeb code: ${error}`
  }
}
