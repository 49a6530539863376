import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

export const NAMESPACE = '@alerts'
export const SET_IS_EXPANDED_ALERTS = `${NAMESPACE}/setIsExpandedAlerts`

export const DEFAULT_STATE = {
  /** The drawer with the urgent alerts covers the screen: players pause. */
  isExpandedAlerts: false,
  /** The tab in front has no room for the drawer. */
  hideAlertsDrawer: false,
}

export const alertsSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: {
    setIsExpandedAlerts: (state, { payload }: PayloadAction<boolean>) => {
      state.isExpandedAlerts = payload
    },
    setHideAlertsDrawer: (state, { payload }: PayloadAction<boolean>) => {
      state.hideAlertsDrawer = payload
    },
  },
  selectors: {
    selectIsExpandedAlerts: (state) => state.isExpandedAlerts,
    selectHideAlertsDrawer: (state) => state.hideAlertsDrawer,
  },
})

export const { actions, reducer } = alertsSlice
export const { setIsExpandedAlerts, setHideAlertsDrawer } = actions
export const { selectIsExpandedAlerts, selectHideAlertsDrawer } = alertsSlice.selectors
