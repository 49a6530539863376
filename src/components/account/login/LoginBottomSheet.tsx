/*
 * Slides a sign-in sheet up as soon as it is mounted and shows either the buttons for all methods
 * or the drawer of one provider. The sheet does not hide itself for good: it reports through
 * `onRequestClose`, and its owner decides what to do. Closing by the reader runs through
 * `handleClosed` of `useSheetDismissal`, while a finished sign-in calls `onRequestClose` directly.
 * The same hook is given the promise of a running sign-in through `trackSignIn`.
 */
import BottomSheet, {
  BottomSheetBackdrop,
  BottomSheetView,
  useBottomSheetTimingConfigs,
  type BottomSheetBackdropProps,
} from '@gorhom/bottom-sheet'
import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useHidePrompts } from '@/components/kit/prompts'
import { selectPropertyConfigId } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { sendLoginPromptShownAnalytics } from '@/data/loginAnalytics'
import { selectAppBackground, useDarkmode } from '@/data/theme'
import { selectLoginActionSource, setLoginActionSource } from '@/data/user'
import { navigationRef } from '@/navigation'
import { useBackButton } from '@/platform/backButton/useBackButton'
import { getLoginPromptShownDimensions } from './getLoginPromptShownDimensions'
import { LoginAllButtonsView } from './LoginAllButtonsView'
import { LoginGeneralDrawer } from './LoginGeneralDrawer'
import { LoginSheetHeader } from './LoginSheetHeader'
import { LoginType } from './LoginType'
import { useSheetDismissal, type OnRequestClose } from './useSheetDismissal'

const SLIDE_MS = 250

/**
 * Index 0 is the open sheet and -1 the closed one, so the backdrop fades in and out together with
 * the sheet.
 */
const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={0.55} />
)

/** Reports once that the sheet was shown. On unmount, clears the action source, which the next sheet must not reuse. */
function usePromptAnalytics(loginType: LoginType) {
  const dispatch = useAppDispatch()
  const actionSource = useAppSelector(selectLoginActionSource)
  // As an effect event, this reads the current login type and action source without making them
  // dependencies. A change of either while the sheet is open therefore sends no second report.
  const reportShown = useEffectEvent(() =>
    sendLoginPromptShownAnalytics({
      stationId: selectPropertyConfigId(),
      ...getLoginPromptShownDimensions(loginType, navigationRef, actionSource),
    }),
  )
  useEffect(() => {
    reportShown()
    return () => void dispatch(setLoginActionSource(null))
  }, [dispatch])
}

type LoginBottomSheetProps = {
  /** Called with true after a sign-in. If the reader closes the sheet, called with false and the dismissal method. */
  onRequestClose: OnRequestClose
  loginType?: LoginType
}

export function LoginBottomSheet({ onRequestClose, loginType = LoginType.All }: LoginBottomSheetProps) {
  const sheet = useRef<BottomSheet>(null)
  const isDarkMode = useDarkmode()
  const { bottom: paddingBottom } = useSafeAreaInsets()
  const backgroundColor = useAppSelector(selectAppBackground)
  // The header's title and the drawer's image lookup use this upper-case form, whereas the
  // analytics above send the id as configured.
  const stationId = selectPropertyConfigId().toUpperCase()
  const { handleClosed, handleCloseButton, trackSignIn } = useSheetDismissal(onRequestClose)
  usePromptAnalytics(loginType)
  useHidePrompts()

  /** Whether the sheet has finished opening. Before that, its `close` method has no effect. */
  const isOpen = useRef(false)
  // Both branches end in `handleClosed`. An open sheet slides down first and then calls it through
  // `onClose`; a sheet that is still opening calls it at once, so an early press is not lost.
  const close = () => (isOpen.current ? sheet.current?.close() : handleClosed())
  useBackButton(true, close)

  return (
    <BottomSheet
      ref={sheet}
      index={0}
      enableDynamicSizing
      enablePanDownToClose
      enableOverDrag
      enableHandlePanningGesture={false}
      handleComponent={null}
      animationConfigs={useBottomSheetTimingConfigs({ duration: SLIDE_MS })}
      backdropComponent={Backdrop}
      backgroundStyle={[styles.background, { backgroundColor }]}
      style={styles.shadow}
      onChange={(index) => {
        // Any index other than 0 resets the flag, so `close` relies on the sheet's method only
        // while the sheet rests in its open position.
        isOpen.current = index === 0
      }}
      onClose={handleClosed}
    >
      <BottomSheetView testID="LoginBottomSheet" style={{ paddingBottom }}>
        <LoginSheetHeader
          stationId={stationId}
          onClose={() => {
            // This has to come before `close`, which can call `handleClosed` immediately. In the
            // other order, the hook would learn of the button only after the dismissal.
            handleCloseButton()
            close()
          }}
        />
        {loginType === LoginType.All ? (
          <LoginAllButtonsView
            isDarkMode={isDarkMode}
            stationId={stationId}
            onBottomSheetDismiss={onRequestClose}
            onSignInStart={trackSignIn}
          />
        ) : (
          <LoginGeneralDrawer loginType={loginType} stationId={stationId} />
        )}
      </BottomSheetView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  background: { borderTopLeftRadius: 5, borderTopRightRadius: 5, borderRadius: 0 },
  shadow: {
    elevation: 4,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.25,
    shadowRadius: 4,
  },
})
