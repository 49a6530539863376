import { useCallback } from 'react'
import { selectAdNetworkBaseUrl, selectAdUnitRoot } from '@/config'
import { getStorySlug } from '@/lib/links'
import { useAppSelector } from '../hooks'
import { useExperimentParams } from './useExperimentParams'
import { AdsAudio } from './videoAdTags'

const AUDIO_PARAMS = {
  tfcd: '0',
  npa: '0',
  ad_type: AdsAudio.AD_TYPE,
  sz: '1x1',
  min_ad_duration: '1000',
  max_ad_duration: '20000',
  pp: 'audio',
  ad_rule: '1',
  vpa: 'click',
  vpmute: '0',
  gdfp_req: '1',
  unviewed_position_start: '1',
  output: 'vast',
  env: 'instream',
  impl: 's',
  correlator: '',
}

/**
 * Returns a function that builds the tag for the ad that plays before a story is read aloud. The tag contains no data
 * about the reader.
 */
export function useAudioAdTagUrl() {
  const baseUrl = useAppSelector(selectAdNetworkBaseUrl)
  const adUnitRoot = useAppSelector(selectAdUnitRoot)
  const experiment = useExperimentParams()

  const getAudioAdTagUrl = useCallback(
    (path = '', url = '') => {
      const custom = new URLSearchParams({ kw: 'audioconfig', path, slug: getStorySlug(url), ...experiment })
      const page = { url, description_url: url, cust_params: custom.toString() }
      const query = new URLSearchParams({ ...AUDIO_PARAMS, ...page })
      return `${baseUrl}gampad/ads?iu=${adUnitRoot}${path}&${query}`
    },
    [baseUrl, adUnitRoot, experiment],
  )
  return { getAudioAdTagUrl }
}
