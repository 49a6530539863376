import { useEffect } from 'react'
import { selectPropertyConfigId } from '@/config'
import {
  selectLoginBottomSheetIsAutoPrompt,
  setLoginBottomSheetVisible,
  setLoginDrawerLastDismissedAt,
} from '@/data/app'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { IdentityPromptType, sendLoginPromptDismissedAnalytics } from '@/data/loginAnalytics'
import { getRootState, navigate, SCREENS } from '@/navigation'
import { LoginBottomSheet } from './LoginBottomSheet'
import { LoginType } from './LoginType'
import type { OnRequestClose } from './useSheetDismissal'

/** Sign-in sheet for the whole app, which is shown and hidden through the store. */
export function ConnectedLoginBottomSheet() {
  const dispatch = useAppDispatch()
  const isAutoPrompt = useAppSelector(selectLoginBottomSheetIsAutoPrompt)

  // Android can destroy the app's activity and keep the store. Without this reset, the next activity would start with
  // an open sheet.
  useEffect(() => () => void dispatch(setLoginBottomSheetVisible(false)), [dispatch])

  const close: OnRequestClose = (isSignedIn, dismissalMethod) => {
    if (!isSignedIn && isAutoPrompt) setLoginDrawerLastDismissedAt().catch(() => {})
    if (!isSignedIn && dismissalMethod)
      sendLoginPromptDismissedAnalytics({
        stationId: selectPropertyConfigId(),
        identityPromptType: isAutoPrompt
          ? IdentityPromptType.appleQuickPrompt
          : IdentityPromptType.appLoginDrawer,
        dismissalMethod,
      })
    dispatch(setLoginBottomSheetVisible(false))
    if (isSignedIn && getRootState()?.routes.at(-1)?.name === SCREENS.AUTHENTICATION_START)
      navigate(SCREENS.MAIN)
  }

  return <LoginBottomSheet loginType={isAutoPrompt ? LoginType.Apple : undefined} onRequestClose={close} />
}
