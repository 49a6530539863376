import type { PayloadAction } from '@reduxjs/toolkit'
import type { UserAccount } from '../profile/types'
import { createAppSlice } from '../createAppSlice'
import { DEFAULT_STATE, NAMESPACE, type UserRegistrationState } from './constants'

/** What the screens share about the signed-in reader. Nothing of it outlives the process. */
export const userRegistrationSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: {
    setUserDetails: (state, { payload }: PayloadAction<UserAccount>) => {
      state.user = payload
    },
    /** Due after a sign-out; after a deletion, once the last screen has read the account's address. */
    clearUserDetails: (state) => {
      state.user = DEFAULT_STATE.user
    },
    setLoginActionSource: (state, { payload }: PayloadAction<UserRegistrationState['loginActionSource']>) => {
      state.loginActionSource = payload
    },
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

export const { actions } = userRegistrationSlice
export const { setUserDetails, clearUserDetails, setLoginActionSource, setAppleLoginFlowInProgress } = actions
export const { selectUserDetails, selectLoginActionSource, selectAppleLoginFlowInProgress } =
  userRegistrationSlice.selectors
