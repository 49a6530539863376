import { useEffect, useState } from 'react'
import { hosts } from '@stations/hosts'
import { simulator } from '../simulator.web'
import type { FluidBannerRequest } from './types'

/** Shows an image from the ad server. For tests, `window.platform.lists.ads` contains the ad requests. */
export function FluidBanner(request: FluidBannerRequest) {
  // The banner loads only once, even if its props change.
  const [sent] = useState(request)
  const [hasFailed, setHasFailed] = useState(false)
  useEffect(() => simulator.record('ads', sent), [sent])

  if (hasFailed) return null
  return (
    <img
      src={`${hosts.adServer}/banner?${new URLSearchParams({ iu: sent.adUnit, sz: '390x90' })}`}
      alt="Advertisement"
      onError={() => {
        console.log(`No ad for ${sent.adUnit}`)
        setHasFailed(true)
      }}
      style={{ display: 'block', width: '100%', maxWidth: 480 }}
    />
  )
}
