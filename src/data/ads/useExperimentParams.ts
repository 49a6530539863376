import { useEffect, useState } from 'react'
import { withExperimentAnalytics } from '@/services/analytics'

/** Kept, as a banner tells the ad server only what is known when it is first drawn. */
let known: Record<string, string> | undefined

export const loadExperimentParams = async () => (known = await withExperimentAnalytics())

/** What ads tell of the running experiment. Until that is known, and if it never is, they go on without. */
export function useExperimentParams() {
  const [params, setParams] = useState(known)
  useEffect(() => {
    loadExperimentParams().then(setParams, () => {})
  }, [])
  return params
}
