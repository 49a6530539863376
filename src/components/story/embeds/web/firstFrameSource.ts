import { Parser } from 'htmlparser2'

/** Returns the URL of the first `iframe` in the HTML. Empty when there is none. */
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
