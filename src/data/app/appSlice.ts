import type { PayloadAction, ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { selectPropertyConfigId } from '@/config'
import type { AppStateName } from '@/platform/appState'
import { Events4, getAnalytics4 } from '@/services/analytics'
import { createAppSlice } from '../createAppSlice'

export const NAMESPACE = '@app'

export const DEFAULT_STATE = {
  appState: 'inactive' as AppStateName,
  /** Timestamp at which the app last came to the foreground. 0 while it is in the background. */
  engagementStartTime: 0,
  appOpenCount: 0,
  /** Height in density-independent pixels. 0 until it is measured. */
  bottomTabBarHeight: 0,
  loginBottomSheetVisible: false,
  /** Whether the login sheet has opened automatically, without a reader's action. */
  loginBottomSheetIsAutoPrompt: false,
}

/** State of the running app that several features share. */
export const appSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => ({
    setAppState: create.reducer(
      (state, { payload: { appState, now } }: PayloadAction<{ appState: AppStateName; now: number }>) => {
        const isOpened = appState === 'active'
        state.appState = appState
        state.engagementStartTime = isOpened ? now : 0
        if (isOpened) state.appOpenCount += 1
      },
    ),
    setBottomTabBarHeight: create.reducer((state, { payload }: PayloadAction<number>) => {
      state.bottomTabBarHeight = payload
    }),
    setLoginBottomSheetVisible: create.reducer((state, { payload }: PayloadAction<boolean>) => {
      state.loginBottomSheetVisible = payload
      if (!payload) state.loginBottomSheetIsAutoPrompt = false
    }),
    showLoginBottomSheetAutoPrompt: create.reducer((state) => {
      state.loginBottomSheetVisible = true
      state.loginBottomSheetIsAutoPrompt = true
    }),
  }),
  selectors: {
    selectAppState: (state) => state.appState,
    selectBottomTabBarHeight: (state) => state.bottomTabBarHeight,
    selectLoginBottomSheetVisible: (state) => state.loginBottomSheetVisible,
    selectLoginBottomSheetIsAutoPrompt: (state) => state.loginBottomSheetIsAutoPrompt,
  },
})

export const { setBottomTabBarHeight, setLoginBottomSheetVisible, showLoginBottomSheetAutoPrompt } =
  appSlice.actions

type AppThunk = ThunkAction<void, { [NAMESPACE]: typeof DEFAULT_STATE }, unknown, UnknownAction>

/** Call this when the reader opens or leaves the app. Also logs the event, and the time spent in the app. */
export const setAppState =
  (appState: AppStateName): AppThunk =>
  (dispatch, getState) => {
    const now = Date.now()
    const since = getState()[NAMESPACE].engagementStartTime
    dispatch(appSlice.actions.setAppState({ appState, now }))

    const station = selectPropertyConfigId()
    if (appState === 'active') void getAnalytics4().logEvent(Events4.AppOpen, { station })
    else
      void getAnalytics4().logEvent(
        Events4.AppClose,
        { station },
        { engagement_time: since && (now - since) / 1000 },
      )
  }

export const {
  selectAppState,
  selectBottomTabBarHeight,
  selectLoginBottomSheetVisible,
  selectLoginBottomSheetIsAutoPrompt,
} = appSlice.selectors
