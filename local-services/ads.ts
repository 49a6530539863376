import { hosts } from '../stations/hosts'
import { text, type Service } from './http'

/** The ad server's answer to every video ad tag: one short film for a restaurant that does not exist. */
export const adServer: Service = ({ path }) => {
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
