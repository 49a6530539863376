import { selectCommentCountDomain } from '@/config'
import { sendRequest, type HttpClient } from '../http'
import { getOpenWebEndpoint } from '../profile/endpoints'
import type { UserAccount } from '../profile/types'
import { encodeSignOn } from './encodeSignOn'

type CountAnswer = { counts: Record<string, { comments: unknown; replies: unknown }> }

/** The number of comments under a post, as text; "" when it cannot be told. */
export async function requestMessagesCount(
  client: HttpClient,
  postId?: string,
  spotId?: string,
): Promise<string | undefined> {
  if (!postId || !spotId) return undefined
  try {
    const { counts } = await client.fetchV2<CountAnswer>({
      url: `${selectCommentCountDomain()}/messages-count?spot_id=${spotId}&posts_ids=${postId}`,
      headers: { 'x-spot-id': spotId },
    })
    const { comments, replies } = counts[`${spotId}_${postId}`]!
    return typeof comments === 'number' && typeof replies === 'number' ? String(comments + replies) : ''
  } catch {
    return ''
  }
}

/** Exchanges the comment service's sign-on code A for code B. Nothing of it is reported. */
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
      answersInWords: true,
    })
  } catch (error) {
    throw `Error getting OpenWeb code: ${error}`
  }
}
