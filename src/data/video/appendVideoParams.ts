import { constructDomainName, selectFfEnableAdParams, selectPropertyConfigSiteSlug } from '@/config'
import { originOf } from '@/lib/originOf'
import { isValidUrl } from '@/lib/urls'

type VideoAdParams = {
  /** The publisher-provided id. */
  ppid?: string
  /** The screen on which the video plays. */
  screen?: string
  videoType?: string
}

/**
 * The address of a video, telling the stitched-in ads where it plays; unchanged while that is switched off, and when
 * it is no full address.
 */
export async function appendVideoParams(
  url: string,
  { ppid, screen, videoType }: VideoAdParams,
): Promise<string> {
  if (!selectFfEnableAdParams() || !isValidUrl(url) || !originOf(url)) return url
  const address = new URL(url)
  const slug = selectPropertyConfigSiteSlug()
  if (ppid) address.searchParams.set('ad.ppid', ppid)
  if (videoType?.toLowerCase() === 'live broadcast') {
    const custom = new URLSearchParams({
      kw: screen ?? '',
      slug,
      vtype: 'Live-broadcast',
      h: '640',
      w: '480',
    })
    address.searchParams.set('ad.cust_params', custom.toString())
  }
  if (screen) {
    const page = `${constructDomainName(slug)}/${screen}`
    address.searchParams.set('ad.url', page)
    address.searchParams.set('ad.description_url', page)
  }
  return address.toString()
}
