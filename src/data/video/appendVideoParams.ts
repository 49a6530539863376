import { constructDomainName, selectFfEnableAdParams, selectPropertyConfigSiteSlug } from '@/config'
import { originOf } from '@/lib/originOf'
import { isValidUrl } from '@/lib/urls'

type VideoAdParams = {
  /** Publisher-provided id of this installation. */
  ppid?: string
  /** Screen that plays the video, such as "watch". */
  screen?: string
  videoType?: string
}

/**
 * Adds parameters to a video's URL for the ads that the server inserts into the video. Returns the URL unchanged if
 * `ffEnableAdParams` is off, or if the URL is not absolute.
 */
export async function appendVideoParams(
  url: string,
  { ppid, screen, videoType }: VideoAdParams,
): Promise<string> {
  if (!selectFfEnableAdParams() || !isValidUrl(url) || !originOf(url)) return url
  const urlWithParams = new URL(url)
  const slug = selectPropertyConfigSiteSlug()
  if (ppid) urlWithParams.searchParams.set('ad.ppid', ppid)
  if (videoType?.toLowerCase() === 'live broadcast') {
    const custom = new URLSearchParams({
      kw: screen ?? '',
      slug,
      vtype: 'Live-broadcast',
      h: '640',
      w: '480',
    })
    urlWithParams.searchParams.set('ad.cust_params', custom.toString())
  }
  if (screen) {
    const page = `${constructDomainName(slug)}/${screen}`
    urlWithParams.searchParams.set('ad.url', page)
    urlWithParams.searchParams.set('ad.description_url', page)
  }
  return urlWithParams.toString()
}
