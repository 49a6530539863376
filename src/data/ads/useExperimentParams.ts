import { useEffect, useState } from 'react'
import { withExperimentAnalytics } from '@/services/analytics'

/** Cached, because a banner sends only the parameters that are known at its first render. */
let known: Record<string, string> | undefined

export const loadExperimentParams = async () => (known = await withExperimentAnalytics())

/** Ad parameters that describe the running experiment. Undefined until they have loaded, or if they fail to load. */
export function useExperimentParams() {
  const [params, setParams] = useState(known)
  useEffect(() => {
    loadExperimentParams().then(setParams, () => {})
  }, [])
  return params
}
