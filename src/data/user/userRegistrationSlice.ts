/*
 * Holds the reader's account, the state of an Apple sign-in and the place where the sign-in began.
 * Hooks such as `useSaveReader` dispatch the account into it, and `useOwnAccount` reads it back
 * and compares its id with the signed-in user.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import type { UserAccount } from '../profile/types'
import { createAppSlice } from '../createAppSlice'
import { DEFAULT_STATE, NAMESPACE, type UserRegistrationState } from './constants'

/** Data about the signed-in reader that screens share. Nothing is stored on the device. */
export const userRegistrationSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: {
    // Replaces the whole account and merges nothing, so fields missing from the new one are gone.
    setUserDetails: (state, { payload }: PayloadAction<UserAccount>) => {
      state.user = payload
    },
    /** Also removes the e-mail address, so `AccountDeletedScreen` reads the address before it dispatches this. */
    clearUserDetails: (state) => {
      state.user = DEFAULT_STATE.user
    },
    setLoginActionSource: (state, { payload }: PayloadAction<UserRegistrationState['loginActionSource']>) => {
      state.loginActionSource = payload
    },
    // While this is true, `useIsLoggedIn` returns false, and `useSaveReader` therefore stores no
    // account.
    setAppleLoginFlowInProgress: (state, { payload }: PayloadAction<boolean>) => {
      state.appleLoginFlowInProgress = payload
    },
  },
  selectors: {
    selectUserDetails: ({ user }) => user,
    selectLoginActionSource: ({ loginActionSource }) => loginActionSource,
    selectAppleLoginFlowInProgress: ({ appleLoginFlowInProgress }) => appleLoginFlowInProgress,
  },
})

/**
 * The exported selectors take the root state and look for this slice under its name, `NAMESPACE`.
 */
export const { actions } = userRegistrationSlice
export const { setUserDetails, clearUserDetails, setLoginActionSource, setAppleLoginFlowInProgress } = actions
export const { selectUserDetails, selectLoginActionSource, selectAppleLoginFlowInProgress } =
  userRegistrationSlice.selectors
