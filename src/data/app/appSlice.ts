import type { PayloadAction } from '@reduxjs/toolkit'
import { selectPropertyConfigId } from '@/config'
import type { AppStateName } from '@/platform/appState'
import { Events4, getAnalytics4 } from '@/services/analytics'
import { createAppSlice } from '../createAppSlice'

export const NAMESPACE = '@app'

export const DEFAULT_STATE = {
  appState: 'inactive' as AppStateName,
  /** When the app last came to the front, in milliseconds; 0 while it is not there. */
  engagementStartTime: 0,
  appOpenCount: 0,
  /** In points; 0 until measured. */
  bottomTabBarHeight: 0,
  loginBottomSheetVisible: false,
  /** The sheet came up by itself, not at the reader's wish. */
  loginBottomSheetIsAutoPrompt: false,
}

/** Facts about the running process that several parts of the app share. */
export const appSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => ({
    setAppState: create.reducer((state, { payload }: PayloadAction<AppStateName>) => {
      const now = Date.now()
      const station = selectPropertyConfigId()
      if (payload === 'active') {
        state.appOpenCount += 1
        state.engagementStartTime = now
        void getAnalytics4().logEvent(Events4.AppOpen, { station })
      } else {
        const engagement_time = state.engagementStartTime && (now - state.engagementStartTime) / 1000
        state.engagementStartTime = 0
        void getAnalytics4().logEvent(Events4.AppClose, { station }, { engagement_time })
      }
      state.appState = payload
    }),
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

export const {
  setAppState,
  setBottomTabBarHeight,
  setLoginBottomSheetVisible,
  showLoginBottomSheetAutoPrompt,
} = appSlice.actions

export const {
  selectAppState,
  selectBottomTabBarHeight,
  selectLoginBottomSheetVisible,
  selectLoginBottomSheetIsAutoPrompt,
} = appSlice.selectors
