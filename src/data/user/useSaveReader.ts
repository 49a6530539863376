import { useEffect } from 'react'
import { useAppDispatch } from '../hooks'
import { useFindAccountByIdQuery } from '../profile'
import { saveUserHasLoggedInToLocalStorage } from './authenticationStart'
import { useIsLoggedIn } from './useIsLoggedIn'
import { setUserDetails } from './userRegistrationSlice'

const ignoreFailure = () => {}

/** Puts the signed-in reader's account into the store, and remembers that a reader has signed in on this device. */
export function useSaveReader() {
  const dispatch = useAppDispatch()
  const isLoggedIn = useIsLoggedIn()
  const { data: account } = useFindAccountByIdQuery()

  useEffect(() => {
    if (isLoggedIn) saveUserHasLoggedInToLocalStorage().catch(ignoreFailure)
  }, [isLoggedIn])

  useEffect(() => {
    if (isLoggedIn && account) dispatch(setUserDetails(account))
  }, [dispatch, isLoggedIn, account])
}
