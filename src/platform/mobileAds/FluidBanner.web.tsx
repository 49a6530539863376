import { useEffect, useState } from 'react'
import { hosts } from '@stations/hosts'
import { simulator } from '../simulator.web'
import type { FluidBannerRequest } from './types'

/** Shows what the ad server draws; `window.platform.lists.ads` tells what it was asked. */
export function FluidBanner(request: FluidBannerRequest) {
  // A banner loads once, however its request changes later.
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
