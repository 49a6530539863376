import { Parser } from 'htmlparser2'

/** The address that the first frame of an HTML text shows; empty when there is none. */
export function firstFrameSource(html: string): string {
  let source: string | undefined
  const parser = new Parser({
    onopentag(name, { src = '' }) {
      if (name === 'iframe') source ??= src
    },
  })
  parser.end(html)
  return source ?? ''
}
