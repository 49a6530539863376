import { useCallback } from 'react'
import { useSyncExternalStoreWithSelector } from 'use-sync-external-store/with-selector'
import { ld } from './flagClient'

/**
 * What a selector of the remote configuration gives, for a component: it is drawn anew when a change of the
 * served flags changes the value.
 */
export function useFlag<Value>(select: () => Value): Value {
  // Some selectors have an optional parameter of their own, which is not the count.
  const read = useCallback(() => select(), [select])
  return useSyncExternalStoreWithSelector(ld.onChange, ld.countChanges, ld.countChanges, read)
}
