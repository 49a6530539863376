import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'
import { alertsEndpoint } from './alertsEndpoint'

export const NAMESPACE = '@alerts'
export const SET_IS_EXPANDED_ALERTS = `${NAMESPACE}/setIsExpandedAlerts`

export const DEFAULT_STATE = {
  /** Whether the open drawer of urgent alerts covers the screen. Players pause while it does. */
  isExpandedAlerts: false,
  /** Whether the drawer is hidden, because a video fills the screen. */
  hideAlertsDrawer: false,
  /**
   * Ids of the urgent alerts that are not new to the reader: all alerts of the first response, and those that a visible
   * drawer has shown since. Undefined until the first response.
   */
  knownAlerts: undefined as string[] | undefined,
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
    addKnownAlerts: (state, { payload }: PayloadAction<string[]>) => {
      state.knownAlerts = [...(state.knownAlerts ?? []), ...payload]
    },
  },
  extraReducers: (builder) =>
    builder.addMatcher(alertsEndpoint.endpoints.getAlerts.matchFulfilled, (state, { payload }) => {
      state.knownAlerts ??= payload.urgent.map(({ uuid }) => uuid)
    }),
  selectors: {
    selectIsExpandedAlerts: (state) => state.isExpandedAlerts,
    selectHideAlertsDrawer: (state) => state.hideAlertsDrawer,
    selectKnownAlerts: (state) => state.knownAlerts,
  },
})

export const { actions, reducer } = alertsSlice
export const { setIsExpandedAlerts, setHideAlertsDrawer, addKnownAlerts } = actions
export const { selectIsExpandedAlerts, selectHideAlertsDrawer, selectKnownAlerts } = alertsSlice.selectors
