import { useEffect } from 'react'
import { updateUID } from '@/data/ppid'

/** Lets the ad identity service know the reader. The sign-out empties it. */
export function useAdIdentity(email: string | undefined) {
  useEffect(() => {
    if (email) void updateUID(email)
  }, [email])
}
