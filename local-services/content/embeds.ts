/*
 * Builds the embed tags that go into story bodies. Each exported builder collects its attributes
 * and passes them to embed, which writes them as data attributes; builders that carry HTML first
 * send it through snippet. The table at the end maps topics to builders, and subjectEmbed uses it
 * to choose one for a story. The image, video and live builders can also be called directly.
 */
import type { NewsStory } from './newsroom'
import { imageFile, imagePath } from './teaser'
import { playlistUrl } from './watch'

const HOUR = 3_600_000

/** Embed in the content platform's format, such as `<kx-embed data-embed-type="video" data-url="…">`. */
const embed = (type: string, attributes: Record<string, string | number>) => {
  // Values are written between double quotes without escaping, so a caller must encode text that
  // may contain a quote.
  const data = Object.entries({ 'embed-type': type, ...attributes })
  return `<kx-embed ${data.map(([name, value]) => `data-${name}="${value}"`).join(' ')}></kx-embed>`
}
/**
 * Percent-encoding turns quotes into %22 and angle brackets into %3C. The HTML therefore fits into
 * an attribute and passes through toBraces unchanged.
 */
const snippet = (html: string) => ({ 'embed-file': encodeURIComponent(html) })

export const imageEmbed = (story: NewsStory, caption: string) =>
  embed('image', {
    thumburl: imagePath(imageFile(story, 1), '16x9', 'large'),
    caption: encodeURIComponent(caption),
  })

/**
 * The playlist follows the story's scene: for "orca" it is "orca-36". The still uses picture
 * number 2, where imageEmbed uses number 1.
 */
export const videoEmbed = (story: NewsStory) =>
  embed('video', {
    url: playlistUrl(`${story.scene}-36`),
    thumburl: imagePath(imageFile(story, 2), '16x9', 'large'),
    caption: encodeURIComponent(`Watch: ${story.title}`),
  })

/** Live stream that started an hour ago and ends in eight hours. The timestamps are in milliseconds. */
export const liveEmbed = () =>
  embed('livestream', {
    url: playlistUrl('live'),
    title: 'KPAL 8 News Live',
    starttime: Date.now() - HOUR,
    endtime: Date.now() + 8 * HOUR,
    renditions: encodeURIComponent(
      JSON.stringify({ medium16x9: { url: '/resources/images/16x9/1280/648/center/90/live-city.jpg' } }),
    ),
  })

const table = `<table style="width:100%;font:16px sans-serif;border-collapse:collapse">
  <tr style="background:#12345a;color:#fff"><th align="left">Road</th><th align="right">Cars a day</th></tr>
  <tr><td>Highway 44</td><td align="right">28,100</td></tr><tr><td>Harbor Parkway</td><td align="right">19,400</td></tr>
  <tr><td>Mill Road</td><td align="right">8,900</td></tr></table>`

export const mapEmbed = () => embed('weather', snippet('<img src="/resources/maps/radar-skerry.jpg">'))
export const tableEmbed = () => embed('code', snippet(table))
export const documentEmbed = () =>
  embed(
    'pdf',
    snippet('<iframe src="/resources/documents/council-agenda.pdf"></iframe><div>The council agenda</div>'),
  )
/**
 * The post's number is a string because it exceeds the integers that a JavaScript number holds
 * exactly; as a number it would be rounded.
 */
export const tweetEmbed = () => embed('twitter', { 'embed-file': '1790012345678901234' })
/**
 * A plain address without double quotes needs no snippet. Its t parameter starts playback at 65
 * seconds.
 */
export const youTubeEmbed = () =>
  embed('youtube', { 'embed-file': 'https://www.youtube.com/watch?v=harbor-live&t=1m5s' })
export const instagramEmbed = () =>
  embed(
    'instagram',
    snippet(`<blockquote class="instagram-media" data-instgrm-permalink="https://www.instagram.com/p/ferry/"></blockquote>
      <script async src="//www.instagram.com/embed.js"></script>`),
  )
/**
 * The address is encoded twice: here as the value of href, then by snippet with the whole frame.
 * Without the first step, a "?" or "&" in the post would mix with the plugin's own parameters.
 */
export const facebookEmbed = (post = 'posts/710') => {
  const address = encodeURIComponent(`https://www.facebook.com/portaldenferries/${post}`)
  return embed(
    'facebook',
    snippet(
      `<iframe src="https://www.facebook.com/plugins/post.php?href=${address}&show_text=true" width="500"></iframe>`,
    ),
  )
}
/**
 * The first script sets the domain before the second one loads, so the order of the two matters.
 */
export const tagboardEmbed = () =>
  embed(
    'code',
    snippet(`<script>window.tagboardDomain = 'https://embed.tagboard.com'</script>
      <script src="https://embed.tagboard.com/embed.js"></script>`),
  )

/**
 * Keys must equal the topics character by character, including the "&" in "Food & Drink". The
 * first of a story's topics that has an entry decides: Arts before Events gives the tagboard,
 * while Movies and Television give nothing. Builders run for every listed topic of the story, even
 * though one result is kept.
 */
const byTopic: Record<string, (story: NewsStory) => string> = {
  Weather: mapEmbed,
  Roads: tableEmbed,
  'City Council': documentEmbed,
  Crime: liveEmbed,
  Wildlife: videoEmbed,
  Soccer: videoEmbed,
  Music: youTubeEmbed,
  Hockey: tweetEmbed,
  // The wrapper keeps the story from being passed as the post argument, so the default post is
  // used.
  Community: () => facebookEmbed(),
  'Food & Drink': instagramEmbed,
  Arts: tagboardEmbed,
}

/** Embed for a story's topic, such as a map, a table, a document, a video or a post. Undefined for other topics. */
export const subjectEmbed = (story: NewsStory) =>
  story.topics.map((topic) => byTopic[topic]?.(story)).find((found) => found !== undefined)
