/*
 * Shows a tweet in a web view, drawn by Twitter's own widget script. `TwitterEmbed` builds the
 * page from the tweet's id and the theme, and the page posts the tweet's height to `EmbedWebView`.
 * Until then, the embed takes no space.
 */
import { hosts } from '@stations/hosts'
import { useMemo } from 'react'
import { useDarkmode } from '@/data/theme'
import { escapeAttribute } from '@/lib/escapeAttribute'
import { EmbedWebView } from './EmbedWebView'
import { toScriptLiteral, buildHtmlPage, postToApp } from './buildHtmlPage'

/**
 * These values are written into the page's HTML, so a change in one of them makes a new page. In
 * that page, a timer compares the height every 100 ms, and a different height sets the count back
 * to 0. After five equal checks the observer takes over. It calls back once as soon as it starts,
 * which sends the first height.
 */
type TweetPage = { tweetId: string; backgroundColor: string; isDark: boolean }

/**
 * Builds a web page that shows a tweet. The page reports the tweet's height once it has not changed for half a second,
 * and after each later change.
 */
const buildPage = ({ tweetId, backgroundColor, isDark }: TweetPage) =>
  buildHtmlPage({
    title: 'Twitter',
    style: `body { background: ${escapeAttribute(backgroundColor)}; margin: 0 !important; padding: 0 !important }
#tweet > * { margin: 0 !important }`,
    body: `<div id="tweet"></div>
<script src="${hosts.twitterScripts}/widgets.js"></script>
<script>
var tweet = document.getElementById('tweet')
twttr.widgets
  .createTweet(${toScriptLiteral(tweetId)}, tweet, { align: 'center', theme: '${isDark ? 'dark' : 'light'}' })
  .then(function () {
    var height = 0
    var steady = 0
    var timer = setInterval(function () {
      if (steady === 5) {
        clearInterval(timer)
        new ResizeObserver(function () {
          ${postToApp('tweet.clientHeight')}
        }).observe(tweet)
      } else if (tweet.clientHeight === height) steady += 1
      else {
        height = tweet.clientHeight
        steady = 0
      }
    }, 100)
  })
</script>`,
  })

type TwitterEmbedProps = { tweetId: string; backgroundColor: string; width: number }

export function TwitterEmbed({ tweetId, backgroundColor, width }: TwitterEmbedProps) {
  const isDark = useDarkmode()
  // Keeps the same HTML when only `width` changes.
  const page = useMemo(
    () => buildPage({ tweetId, backgroundColor, isDark }),
    [tweetId, backgroundColor, isDark],
  )
  if (!tweetId) return null
  return (
    <EmbedWebView
      testID="TwitterEmbedWebView"
      source={{ html: page, baseUrl: 'https://twitter.com' }}
      width={width}
      backgroundColor={backgroundColor}
      allowsFullscreenVideo
    />
  )
}
