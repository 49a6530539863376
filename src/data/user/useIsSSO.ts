import { useState } from 'react'
import { useFindAccountByIdQuery } from '../profile'

/** Whether the reader signs in through another company. While no account is loaded, returns the last known value. */
export function useIsSSO(): boolean {
  const { data: account } = useFindAccountByIdQuery()
  const [isSSO, setIsSSO] = useState(false)
  const identity = account?.identities?.[0]
  const isSocial = identity ? Boolean(identity.isSocial) : isSSO
  if (isSocial !== isSSO) setIsSSO(isSocial)
  return isSocial
}
