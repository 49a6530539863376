import { json, text, type Service } from './http'
import { hash } from './random'

/**
 * Returns how many comments and replies stories have. A story always starts with the same numbers. The browser app sends
 * the comments that are written in it.
 */
export function createCommentsApi(): Service {
  const written: string[] = []
  return ({ path, query, method }) => {
    const [, commented] = /^\/posts\/(.+)/.exec(path) ?? []
    if (commented && method === 'POST') {
      written.push(commented)
      return json({})
    }
    if (!path.endsWith('/messages-count')) return undefined
    const spot = query.get('spot_id') ?? ''
    const counts = (query.get('posts_ids') ?? '').split(',').map((post) => {
      const earlier = hash(post) % 48
      const comments = earlier + written.filter((each) => each === post).length
      return [`${spot}_${post}`, { comments, replies: Math.floor(earlier / 3) }]
    })
    return json({ counts: Object.fromEntries(counts) })
  }
}

/** Signing on to the comment service takes two codes. Exchanges the first code for the second. */
export const commentsSignOn: Service = ({ path, method, body }) => {
  if (path !== '/auth/codea' || method !== 'POST') return undefined
  const { code_a } = JSON.parse(Buffer.from(body, 'base64').toString())
  return text(`code-b-${code_a}`)
}
