import { useCallback, useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { selectAdNetworkBaseUrl, selectAppVersion, selectBundleId } from '@/config'
import { ERRORS } from '@/lib/errors'
import { inTime } from '@/lib/inTime'
import { advertisingId } from '@/platform/advertisingId'
import { reportError } from '@/platform/crashReporter'
import { QuorvexPrerollManager } from '@/platform/prerollAds'
import { UID2Client } from '@/platform/uid2'
import { withExperimentAnalytics } from '@/services/analytics'
import { useAppSelector } from '../hooks'
import { isAdTrackingEnabled, selectPpid } from '../ppid'
import { buildAdTagUrl } from './buildAdTagUrl'
import type { AdTagParams } from './videoAdTags'

/** No video waits longer for what its ad would like to know. */
const LONGEST_WAIT_MS = 3000

type Identities = {
  customParams?: Record<string, string> | null
  uid2Token?: string | null
  tracking?: { rdid: string; is_lat: number }
  experiment?: Record<string, string>
}

async function getAdTrackingInfo() {
  const rdid = await advertisingId.getId()
  return { rdid, is_lat: isAdTrackingEnabled(rdid) ? 0 : 1 }
}

export const andHandleTrackingError = (error: unknown) => reportError(error, ERRORS.AD_TRACKING_INFO)

/** What could be learned in time; the rest stays out of the tag. */
async function gather(zoneId: string | undefined, hasExperiment: boolean): Promise<Identities> {
  const look = <Result>(work: Promise<Result>, onError: (error: unknown) => void) =>
    inTime(work, LONGEST_WAIT_MS).catch((error) => {
      onError(error)
      return undefined
    })
  const ignore = () => {}
  const [customParams, uid2Token, tracking, experiment] = await Promise.all([
    zoneId === undefined
      ? undefined
      : look(QuorvexPrerollManager.getQuorvexAdTagCustomParams(zoneId, false), ignore),
    look(UID2Client.getAdvertisingToken(), andHandleTrackingError),
    look(getAdTrackingInfo(), andHandleTrackingError),
    hasExperiment ? look(withExperimentAnalytics(), ignore) : undefined,
  ])
  return { customParams, uid2Token, tracking, experiment }
}

type AdTagsOptions = {
  /** Of the service that chooses ads; without one it is not asked. */
  zoneId?: string
  hasExperiment?: boolean
}

/** Gives the builder of video ad tags, and whether it knows all that can be known. */
export function useAdTags({ zoneId, hasExperiment = false }: AdTagsOptions) {
  const [identities, setIdentities] = useState<Identities>()
  const ppid = useAppSelector(selectPpid)
  const baseUrl = useAppSelector(selectAdNetworkBaseUrl)
  const { width } = useWindowDimensions()

  useEffect(() => {
    let isGone = false
    void gather(zoneId, hasExperiment).then((found) => {
      if (!isGone) setIdentities(found)
    })
    return () => {
      isGone = true
    }
  }, [zoneId, hasExperiment])

  const getAdTagUrl = useCallback(
    (params: AdTagParams, template: string) => {
      const { customParams, uid2Token, tracking, experiment } = identities ?? {}
      const all = {
        width: Math.round(width),
        height: Math.round((width * 9) / 16),
        pos: 1,
        bundle_id: selectBundleId(),
        ...tracking,
        idtype: 'adid',
        appVersionId: selectAppVersion(),
        kw: '',
        ppid,
        ...experiment,
        ...params,
      }
      const url = buildAdTagUrl(baseUrl, template, all, customParams ?? {})
      return uid2Token ? `${url}&uid2=${uid2Token}` : url
    },
    [identities, ppid, baseUrl, width],
  )
  return { getAdTagUrl, hasFetchedAdTrackingInfo: identities !== undefined }
}
