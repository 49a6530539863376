import { StackActions } from '@react-navigation/native'
import { SCREENS, type navigationRef } from '@/navigation'
import { Button } from '../kit/buttons'
import { IonIcon } from '../kit/icons'

type ExitButtonProps = {
  /** The app's shared navigation ref, so that the button closes the topmost screen. */
  navigation: typeof navigationRef
  testID?: string
  onClosed?: () => void
}

/** Closes the screen. If there is no screen below, the main screen replaces it. */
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
