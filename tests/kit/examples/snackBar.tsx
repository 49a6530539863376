/*
 * Offers a button for each kind of snack bar the table describes, next to buttons that hide the
 * latest bar or change its bottom margin through the store. The result of showing a bar is kept in
 * a ref, which the hide button reads. A press counter at the bottom edge tells whether touches
 * still reach the content behind a bar.
 */
import { useRef, useState } from 'react'
import { Pressable, Text, View } from 'react-native'
import { Button } from '@/components/kit/buttons'
import {
  ConnectedSnackBarWrapper,
  hideSnackBar,
  showSnackBar,
  SnackBarVisualVariant,
  type SnackBarOptions,
} from '@/components/kit/snackBar'
import { useAppDispatch } from '@/data/hooks'
import { setSnackbarBottomMargin } from '@/data/snackBar'
import { SNACKBAR_STRING_OPTIONS as TEXTS } from '@/data/strings'
import type { Example } from '../Example'

const connectionError: SnackBarOptions = {
  message: TEXTS.CONNECTION_ERROR,
  prefixLabel: TEXTS.ERROR_LABEL,
  closeText: TEXTS.SETTINGS_CLOSE_BUTTON,
}
const loadingError: SnackBarOptions = {
  message: TEXTS.LOADING_ERROR,
  prefixLabel: TEXTS.ERROR_LABEL,
  closeText: TEXTS.RETRY_CLOSE_BUTTON,
}

/**
 * Used twice in the table: as it is, and copied with isActionResult set, so the two bars differ in
 * that option alone.
 */
const signInFailure: SnackBarOptions = {
  message: TEXTS.SIGN_IN_FAILED,
  closeText: TEXTS.SUCCESS_CLOSE_BUTTON,
  shouldAutoDismiss: true,
  visualVariant: SnackBarVisualVariant.SignInFailure,
}

/**
 * The keys serve as button titles and React keys, and their order is the order of the buttons.
 * Closing 'Loading error' shows the plain loadingError, which has no closeCallback, so the chain
 * ends after the second bar.
 */
const bars: Record<string, SnackBarOptions> = {
  'Connection error': connectionError,
  'Loading error': { ...loadingError, closeCallback: () => showSnackBar(loadingError) },
  'Unknown link': { ...loadingError, closeText: TEXTS.TRY_AGAIN_ERROR },
  'Signed in': {
    message: TEXTS.SIGN_IN_SUCCESSFUL,
    closeText: TEXTS.SUCCESS_CLOSE_BUTTON,
    isSuccessMessage: true,
    shouldAutoDismiss: true,
  },
  'Not signed in': signInFailure,
  'Not signed in, at once': { ...signInFailure, isActionResult: true },
  'E-mail sent': {
    message: TEXTS.EMAIL_SUCCESS_LABEL,
    prefixLabel: TEXTS.SUCCESS_LABEL,
    closeText: TEXTS.SUCCESS_CLOSE_BUTTON,
    isSuccessMessage: true,
  },
}

function SnackBars() {
  const dispatch = useAppDispatch()
  const [presses, setPresses] = useState(0)
  // A ref suffices because nothing on screen depends on it. Before the first bar it is undefined,
  // and that is what Hide passes on.
  const last = useRef<ReturnType<typeof showSnackBar>>(undefined)
  return (
    <View className="min-h-[420px] flex-1 items-start gap-4 p-4">
      {Object.entries(bars).map(([title, options]) => (
        <Button
          key={title}
          title={title}
          linkButton
          onPress={() => {
            last.current = showSnackBar(options)
          }}
        />
      ))}
      <Button title="Hide" linkButton onPress={() => hideSnackBar(last.current)} />
      <Button title="On a tab" linkButton onPress={() => dispatch(setSnackbarBottomMargin(76))} />
      <Button title="On settings" linkButton onPress={() => dispatch(setSnackbarBottomMargin(11))} />
      <Pressable className="absolute inset-x-0 bottom-0 h-40" onPress={() => setPresses(presses + 1)}>
        <Text className="text-center text-text">{`pressed ${presses} times behind the bar`}</Text>
      </Pressable>
      <ConnectedSnackBarWrapper />
    </View>
  )
}

export const examples: Example[] = [{ name: 'snack bar', render: () => <SnackBars /> }]
