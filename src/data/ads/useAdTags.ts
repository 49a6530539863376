import { useCallback, useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { shallowEqual } from 'react-redux'
import { selectAdNetworkBaseUrl, selectAppVersion, selectBundleId } from '@/config'
import { ERRORS } from '@/lib/errors'
import { withTimeout } from '@/lib/withTimeout'
import { advertisingId } from '@/platform/advertisingId'
import { reportError } from '@/platform/crashReporter'
import { QuorvexPrerollManager } from '@/platform/prerollAds'
import { UID2Client } from '@/platform/uid2'
import { withExperimentAnalytics } from '@/services/analytics'
import { useAppSelector } from '../hooks'
import { isAdTrackingEnabled, onUIDChange, selectPpid } from '../ppid'
import { buildAdTagUrl } from './buildAdTagUrl'
import type { AdTagParams } from './videoAdTags'

/** A video waits at most this long for the data of its ad. */
const MAX_WAIT_MS = 3000

type Identities = {
  customParams?: Record<string, string> | null
  uid2Token?: string | null
  rdid?: string
  experiment?: Record<string, string>
}
const NONE: Identities = {}

const fetchReaderToken = async (): Promise<Identities> => ({
  uid2Token: await UID2Client.getAdvertisingToken(),
})
const fetchDeviceId = async (): Promise<Identities> => ({ rdid: await advertisingId.getId() })

export const andHandleTrackingError = (error: unknown) => reportError(error, ERRORS.AD_TRACKING_INFO)
const ignore = () => {}

/**
 * Looks up the data for ad tags, and passes each result to `onFound` as it arrives. Resolves after the last lookup, or
 * when `MAX_WAIT_MS` have passed. Resolves early if `fetchReaderToken` or `fetchDeviceId` fails.
 */
async function loadIdentities(
  zoneId: string | undefined,
  hasExperiment: boolean,
  onFound: (found: Identities) => void,
) {
  const lookups = [
    zoneId !== undefined &&
      QuorvexPrerollManager.getQuorvexAdTagCustomParams(zoneId, false).then(
        (customParams) => onFound({ customParams }),
        ignore,
      ),
    fetchReaderToken().then(onFound),
    fetchDeviceId().then(onFound),
    hasExperiment && withExperimentAnalytics().then((experiment) => onFound({ experiment }), ignore),
  ]
  await withTimeout(Promise.all(lookups), MAX_WAIT_MS).catch(andHandleTrackingError)
}

type AdTagsOptions = {
  /** Zone id for the service that selects ads. Without an id, the service is not called. */
  zoneId?: string
  hasExperiment?: boolean
}

/** Returns a function that builds video ad tags, and whether the lookups for their data have finished. */
export function useAdTags({ zoneId, hasExperiment = false }: AdTagsOptions) {
  const [identities, setIdentities] = useState(NONE)
  const [hasFetchedAdTrackingInfo, setHasFetched] = useState(false)
  const ppid = useAppSelector(selectPpid)
  const baseUrl = useAppSelector(selectAdNetworkBaseUrl)
  const { width } = useWindowDimensions()

  useEffect(() => {
    let isUnmounted = false
    const addIdentities = (found: Identities) => {
      if (isUnmounted) return
      setIdentities((known) => {
        const next = { ...known, ...found }
        // If nothing has changed, keep the old object. A new object would reload the ad that plays before a video.
        return shallowEqual(known, next) ? known : next
      })
    }
    // Ignore failures: on some devices these lookups always fail, and `loadIdentities` has already reported this.
    const refresh = (find: typeof fetchReaderToken) => void find().then(addIdentities, ignore)
    const unsubscribers = [
      onUIDChange(() => refresh(fetchReaderToken)),
      advertisingId.onChange(() => refresh(fetchDeviceId)),
    ]
    void loadIdentities(zoneId, hasExperiment, addIdentities).then(() => setHasFetched(true))
    return () => {
      isUnmounted = true
      unsubscribers.forEach((stop) => stop())
    }
  }, [zoneId, hasExperiment])

  const getAdTagUrl = useCallback(
    (params: AdTagParams, template: string) => {
      const { customParams, uid2Token, rdid, experiment } = identities
      const all = {
        width: Math.round(width),
        height: Math.round((width * 9) / 16),
        pos: 1,
        bundle_id: selectBundleId(),
        ...(rdid !== undefined && { rdid, is_lat: isAdTrackingEnabled(rdid) ? 0 : 1 }),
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
  return { getAdTagUrl, hasFetchedAdTrackingInfo }
}
