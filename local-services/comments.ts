import { json, type Service } from './http'
import { hash } from './random'

/** How many comments and replies a story has: the same for a story every time. */
export const commentsApi: Service = ({ path, query }) => {
  if (!path.endsWith('/messages-count')) return undefined
  const spot = query.get('spot_id') ?? ''
  const counts = (query.get('posts_ids') ?? '').split(',').map((post) => {
    const comments = hash(post) % 48
    return [`${spot}_${post}`, { comments, replies: Math.floor(comments / 3) }]
  })
  return json({ counts: Object.fromEntries(counts) })
}
