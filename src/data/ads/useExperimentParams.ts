import { useEffect, useState } from 'react'
import { withExperimentAnalytics } from '@/services/analytics'

/** What ads tell of the running experiment. Until that is known, and if it never is, they go on without. */
export function useExperimentParams() {
  const [params, setParams] = useState<Record<string, string>>()
  useEffect(() => {
    withExperimentAnalytics().then(setParams, () => {})
  }, [])
  return params
}
