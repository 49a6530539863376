/*
 * Builds the web pages that the app opens in a browser view. `webPage` looks for a story first,
 * then for a page with fixed content, then for the stories of a section, and falls back to a short
 * notice. The parts write links and images with the full address of `site`, and `page` makes these
 * relative when it puts the document together. New parts should therefore use `site` as well.
 */
import { bodyHtml } from './content/body'
import type { Newsroom, NewsStory } from './content/newsroom'
import { meteorologist, reporters } from './content/places'
import { schedule } from './content/programGuide'
import { reporterOf } from './content/storyDocument'
import { imageFile, imagePath, storyUrl } from './content/teaser'
import { cameras, maps } from './content/weather'
import { text, type ServiceResponse } from './http'
import { wordmark } from './pictures/wordmark'

/**
 * Only a marker for the start of internal addresses: `page` replaces it, along with the slash that
 * follows.
 */
const site = 'https://www.example.com'

/**
 * The header's `svg` rule gives the wordmark its color, since the path in `page` has none.
 */
const style = `
  body { margin: 0; font: 17px/1.5 system-ui, sans-serif; color: #1b2330; background: #fff }
  header { background: #12345a; padding: 14px 20px } header svg { height: 26px; fill: #fff; display: block }
  main { max-width: 680px; margin: 0 auto; padding: 20px } h1 { line-height: 1.2 }
  img { width: 100%; border-radius: 8px } figure { margin: 0 0 20px } a { color: #1d5c96 } kx-embed { display: none }
  .teaser { display: flex; align-items: center; gap: 14px; margin: 18px 0; color: inherit; font-weight: 600; text-decoration: none }
  .teaser img { width: 120px; aspect-ratio: 16 / 9 }
  @media (prefers-color-scheme: dark) { html { scrollbar-color: #5a6472 transparent } body { color: #e8edf3; background: #10161f } a { color: #8fc1e6 } }`

/**
 * The ampersand has to come first. Otherwise, "<" would become "&lt;" and then "&amp;lt;".
 */
const escapeHtml = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;')

/**
 * Expects a path that starts with a slash. "/weather/cameras" splits into three parts, which gives
 * one "../", and "/" gives an empty root. A path without a slash would make the count negative,
 * and `repeat` would throw.
 */
function page(path: string, title: string, content: string): ServiceResponse {
  // Relative links and images also work if the page is opened at its URL on this server.
  const root = '../'.repeat(path.split('/').length - 2)
  // Only `content` gets relative addresses. It is inserted as HTML, so its parts must escape their
  // own text, while the title is escaped here.
  return text(
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
      `<title>${escapeHtml(title)}</title><style>${style}</style>` +
      `<header><svg viewBox="0 0 352 84"><path fill-rule="evenodd" d="${wordmark}"/></svg></header>` +
      `<main><h1>${escapeHtml(title)}</h1>${content.replaceAll(`${site}/`, root)}</main></html>`,
    'text/html',
  )
}

/**
 * Uses the last part of the path: "/tv-listings" becomes "TV Listings", and
 * "/news/local/index.html" becomes "Local". For "/", no part is left, and the station's name is
 * used.
 */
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

/**
 * The image has an empty `alt` because the title beside it already names the link.
 */
const teaser = (story: NewsStory) =>
  `<a class="teaser" href="${site}${storyUrl(story)}">` +
  `<img alt="" src="${site}${imagePath(imageFile(story), '16x9', 'medium')}">${escapeHtml(story.title)}</a>`

/**
 * Also takes `maps`, which has the same shape as `cameras`.
 */
const showPictures = ({ images }: typeof cameras) =>
  images
    .map(
      ({ name, url }) => `<figure><img alt="" src="${site}${url}"><figcaption>${name}</figcaption></figure>`,
    )
    .join('')

/** Formats a time as in "Mon 7:30 AM", in the computer's time zone, like the schedule in the app. */
const dayAndTime = (at: number) =>
  new Date(at).toLocaleString('en-US', { weekday: 'short', hour: 'numeric', minute: '2-digit' })

/** Contents of pages that the app opens from its menu, the Weather screen and alerts. */
const pages: Record<string, (newsroom: Newsroom) => string> = {
  '/weather/cameras': () => showPictures(cameras),
  '/weather/maps': () => showPictures(maps),
  '/tv-listings': () =>
    schedule()
      .slice(0, 24)
      .map(({ title, synopsis, start }) => `<p><b>${dayAndTime(start)} ${title}</b><br>${synopsis}</p>`)
      .join(''),
  '/station/people': (newsroom) =>
    `<h2>${meteorologist}</h2><p>Chief meteorologist</p>` +
    reporters
      .map((name) => {
        // Takes the first match in the newsroom's order and skips sponsored stories, which
        // shouldn't count as a reporter's work. A reporter without a story appears with the name
        // alone.
        const latest = newsroom.all().find((story) => !story.sponsor && reporterOf(story) === name)
        return `<h2>${name}</h2>${latest ? teaser(latest) : ''}`
      })
      .join(''),
  '/station/contact': () => `
    <h2>Newsroom</h2>
    <p>Do you have a tip or a picture? Call 555-0108, day or night, or write to
    <a href="mailto:news@example.com">news@example.com</a>.</p>
    <h2>Address</h2>
    <p>KPAL 8<br>8 Quay Street<br>Port Alden, WA 98199</p>`,
  '/weather/closings': () => `
    <h2>Schools</h2>
    <ul><li>Kettle Bay Elementary: closed until further notice</li>
    <li>Fir Point Elementary: closed until further notice</li>
    <li>Tarrow and Whelan Falls, all schools: two hours late</li></ul>
    <h2>Roads</h2>
    <ul><li>Harbor Parkway: closed from Gull Landing to the ferry terminal</li>
    <li>Whelan underpass: closed in both directions</li></ul>
    <h2>Harbor</h2>
    <ul><li>Breakwater and fishing pier: closed until midnight</li>
    <li>Lower Quay parking: closed until the water is gone</li></ul>`,
  '/elections': () => `
    <h2>Port Alden library levy</h2>
    <p>Yes: 9,906 votes (51.1%)<br>No: 9,494 votes (48.9%)</p>
    <h2>Port commission, seat 2</h2>
    <p>Ruth Halloran: 10,214 votes (53.7%)<br>Ben Lindqvist: 8,806 votes (46.3%)</p>
    <p>About 2,600 ballots are left to count. New numbers come on weekdays at 4 p.m.</p>`,
}

/**
 * Web page for a path that the app opens: a story of the station, the newest stories of a section, or a plain page with
 * a title made from the path.
 */
export function webPage(path: string, newsroom: Newsroom): ServiceResponse {
  // The last part of the path is enough to find a story, so the section before it doesn't matter:
  // "/news/a-story" and "/sports/a-story" both look up "a-story".
  const story = newsroom.find(path.split('/').pop() ?? '')
  if (story) {
    const picture = `<img alt="" src="${site}${imagePath(imageFile(story), '16x9', 'large')}">`
    // `page` receives the requested path, not the story's own, because relative links depend on
    // the address that is open.
    return page(path, story.title, picture + bodyHtml(story, newsroom))
  }
  // The home pages of other sites have the path "/", too.
  const stories = path === '/' ? [] : newsroom.inSection(path).filter(({ sponsor }) => !sponsor)
  const notice = '<p>This page belongs to the demonstration of KPAL 8, Port Alden.</p>'
  // The two operators differ on purpose: `??` moves on when the path has no fixed page, and `||`
  // when the list of teasers is an empty string, as for "/" or an unknown section. Up to 20
  // stories are shown, in the order of the newsroom.
  return page(
    path,
    titleOf(path),
    pages[path]?.(newsroom) ?? (stories.slice(0, 20).map(teaser).join('') || notice),
  )
}
