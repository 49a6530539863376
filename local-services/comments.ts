import { json, text, type Service } from './http'
import { hash } from './random'

/** Returns how many comments and replies stories have. A story always has the same numbers. */
export const commentsApi: Service = ({ path, query }) => {
  if (!path.endsWith('/messages-count')) return undefined
  const spot = query.get('spot_id') ?? ''
  const counts = (query.get('posts_ids') ?? '').split(',').map((post) => {
    const comments = hash(post) % 48
    return [`${spot}_${post}`, { comments, replies: Math.floor(comments / 3) }]
  })
  return json({ counts: Object.fromEntries(counts) })
}

/** Signing on to the comment service takes two codes. Exchanges the first code for the second. */
export const commentsSignOn: Service = ({ path, method, body }) => {
  if (path !== '/auth/codea' || method !== 'POST') return undefined
  const { code_a } = JSON.parse(Buffer.from(body, 'base64').toString())
  return text(`code-b-${code_a}`)
}
