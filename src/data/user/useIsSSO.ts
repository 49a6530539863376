import { useState } from 'react'
import { useFindAccountByIdQuery } from '../profile'

/** Whether the reader signs in through another company; what was known last while there is no account. */
export function useIsSSO(): boolean {
  const { data: account } = useFindAccountByIdQuery()
  const [isSSO, setIsSSO] = useState(false)
  const identity = account?.identities?.[0]
  const isSocial = identity ? Boolean(identity.isSocial) : isSSO
  if (isSocial !== isSSO) setIsSSO(isSocial)
  return isSocial
}
