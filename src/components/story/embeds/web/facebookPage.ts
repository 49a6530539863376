/*
 * Builds the web page that embeds a Facebook post or video. The text of the URL decides which of
 * the two layouts is used, and both hand their container's id to the same set-up script. That
 * script comes before the SDK's tag, because the SDK calls `fbAsyncInit` when it loads.
 */
import { hosts } from '@stations/hosts'
import { escapeAttribute } from '@/lib/escapeAttribute'
import { onPageChange, buildHtmlPage, postToApp } from './buildHtmlPage'

type FacebookPage = { facebookUrl: string; backgroundColor: string }

/**
 * The SDK reads its options from the part after `#`, which browsers don't send to the server.
 * `FB.init` names the version again, so change both together.
 */
const SDK = `${hosts.facebookScripts}/en_US/sdk.js#xfbml=1&version=v7.0`

/** Makes the page report the height of the container after Facebook's script has rendered the post. */
const setUp = (id: string) => `${onPageChange(`var container = document.getElementById('${id}')
  if (container && container.getAttribute('fb-xfbml-state') === 'rendered')
    ${postToApp('getComputedStyle(container).height')}`)}
<script>
window.fbAsyncInit = function () { FB.init({ xfbml: true, version: 'v7.0' }) }
</script>`

/**
 * The id passed to `setUp` must match the container's id, or no height is reported. The iframe
 * rules need `!important` to win over inline sizes.
 */
const postPage = ({ facebookUrl, backgroundColor }: FacebookPage) =>
  buildHtmlPage({
    title: 'Facebook',
    style: `body { margin: 0; padding: 0; background: ${escapeAttribute(backgroundColor)} }
#brakmont-fb-post { display: flex; min-height: 100%; height: fit-content; justify-content: center }
#brakmont-fb-post iframe { width: 100% !important; height: 100% !important }`,
    body: `${setUp('brakmont-fb-post')}
<script crossorigin="anonymous" src="${escapeAttribute(SDK)}"></script>
<div id="fb-root"></div>
<div id="brakmont-fb-post" class="fb-post" data-href="${escapeAttribute(facebookUrl)}" data-width="350"></div>`,
  })

/**
 * The blockquote is a plain link that readers see until the SDK has rendered the video.
 */
const videoPage = ({ facebookUrl, backgroundColor }: FacebookPage) =>
  buildHtmlPage({
    title: 'Facebook',
    style: `body { display: block; margin: 0; padding: 0; background: ${escapeAttribute(backgroundColor)} }
.fb_iframe_widget_fluid { display: block !important }`,
    body: `${setUp('brakmont-fb-video')}
<div id="fb-root"></div>
<script async defer crossorigin="anonymous" src="${escapeAttribute(SDK)}"></script>
<div id="brakmont-fb-video" class="fb-video" data-href="${escapeAttribute(facebookUrl)}" data-show-text="true" data-width="">
<blockquote class="fb-xfbml-parse-ignore" cite="${escapeAttribute(facebookUrl)}">
<a href="${escapeAttribute(facebookUrl)}">Watch on Facebook</a>
</blockquote>
</div>`,
  })

export function getTemplate(facebookUrl: string, backgroundColor = 'white'): string {
  // Looks for "video" anywhere in the URL, in lower case only: `/page/videos/1` gets the video
  // page, `/page/posts/1` the post page.
  const buildPage = facebookUrl.includes('video') ? videoPage : postPage
  return buildPage({ facebookUrl, backgroundColor })
}
