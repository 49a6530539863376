import { useEffect } from 'react'
import { useIdentity } from '@/platform/identity'
import { useRetryMoments } from '../useRetryMoments'

const ignoreFailure = () => {}

/**
 * Asking for the credentials renews those that have expired. A phone that could not do so at the start, without a
 * network, then knows its reader again.
 */
export function useFreshCredentials() {
  const { user, getCredentials } = useIdentity()
  useEffect(() => {
    getCredentials().catch(ignoreFailure)
  }, [getCredentials])
  useRetryMoments(user === null, () => getCredentials().catch(ignoreFailure))
}
