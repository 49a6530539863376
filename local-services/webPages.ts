import { bodyHtml } from './content/body'
import type { Newsroom } from './content/newsroom'
import { imageFile, imagePath } from './content/teaser'
import { text, type ServiceResponse } from './http'
import { wordmark } from './pictures/wordmark'

const style = `
  body { margin: 0; font: 17px/1.5 system-ui, sans-serif; color: #1b2330; background: #fff }
  header { background: #12345a; padding: 14px 20px } header svg { height: 26px; fill: #fff; display: block }
  main { max-width: 680px; margin: 0 auto; padding: 20px } h1 { line-height: 1.2 }
  img { width: 100%; border-radius: 8px } a { color: #1d5c96 } kx-embed { display: none }
  @media (prefers-color-scheme: dark) { body { color: #e8edf3; background: #10161f } a { color: #8fc1e6 } }`

const page = (title: string, content: string): ServiceResponse =>
  text(
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
      `<title>${title}</title><style>${style}</style>` +
      `<header><svg viewBox="0 0 352 84"><path fill-rule="evenodd" d="${wordmark}"/></svg></header>` +
      `<main><h1>${title}</h1>${content}</main></html>`,
    'text/html',
  )

const titleOf = (path: string) =>
  (
    path
      .replace(/index\.html$/, '')
      .split('/')
      .filter(Boolean)
      .pop() ?? 'KPAL 8'
  )
    .replace(/[-_]/g, ' ')
    .replace(/\b(tv|\w)/g, (letters) => letters.toUpperCase())

/** Web page for a path that the app opens: a story of the station, or a plain page with a title made from the path. */
export function webPage(path: string, newsroom: Newsroom): ServiceResponse {
  const story = newsroom.find(path.split('/').pop() ?? '')
  if (!story)
    return page(titleOf(path), '<p>This page belongs to the demonstration of KPAL 8, Port Alden.</p>')

  const picture = `<img alt="" src="https://www.example.com${imagePath(imageFile(story), '16x9', 'large')}">`
  return page(story.title, picture + bodyHtml(story, newsroom))
}
