import { hosts } from '../stations/hosts'
import { banner } from './banners'
import { text, type Service } from './http'

/** Serves banners of any size. Every request for a video ad returns the same short ad of an invented restaurant. */
export const adServer: Service = ({ path, query }) => {
  if (path === '/banner') {
    const [width = 320, height = 50] = (query.get('sz') ?? '').split('x').map(Number)
    return text(banner(width, height, query.toString()), 'image/svg+xml')
  }
  if (!path.startsWith('/gampad/ads')) return undefined
  return text(
    `<?xml version="1.0" encoding="UTF-8"?>
<VAST version="3.0"><Ad id="lantern-room"><InLine>
  <AdSystem>Demo</AdSystem><AdTitle>The Lantern Room</AdTitle>
  <Creatives><Creative><Linear><Duration>00:00:06</Duration><MediaFiles>
    <MediaFile delivery="progressive" type="video/mp4" width="640" height="360">${hosts.adServer}/films/ad.mp4</MediaFile>
  </MediaFiles></Linear></Creative></Creatives>
</InLine></Ad></VAST>`,
    'application/xml',
  )
}
