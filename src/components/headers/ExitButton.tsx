import { StackActions } from '@react-navigation/native'
import { SCREENS, type navigationRef } from '@/navigation'
import { Button } from '../kit/buttons'
import { IonIcon } from '../kit/icons'

type ExitButtonProps = {
  /** The shared container: what closes is whatever lies on top. */
  navigation: typeof navigationRef
  testID?: string
  onClosed?: () => void
}

/** Closes the screen; with nothing behind it, the main screen takes its place. */
export function ExitButton({ navigation, testID, onClosed }: ExitButtonProps) {
  function close() {
    if (!navigation.isReady()) return
    if (navigation.canGoBack()) navigation.goBack()
    else navigation.dispatch(StackActions.replace(SCREENS.MAIN))
    onClosed?.()
  }

  return (
    <Button
      rounded
      navButton
      animated={false}
      testID={testID}
      accessibilityLabel="Close"
      hitSlop={8}
      onPress={close}
      icon={<IonIcon name="close" size={32} className="text-primary" />}
    />
  )
}
