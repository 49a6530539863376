import { useEffect, useState } from 'react'
import { Pressable, Text, View } from 'react-native'
import { callNowAndOnReturn } from '@/components/kit/useOnReturn'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { appUpdates } from '@/platform/updates'

type UpdateButtonProps = {
  /** Receives the height that the bar covers at the top of the screen. 0 while the bar is hidden. */
  onHeight: (height: number) => void
}

/** Shows a bar over the top of a screen when an over-the-air update of the app is available. */
export function UpdateButton({ onHeight }: UpdateButtonProps) {
  const [isAvailable, setIsAvailable] = useState(false)
  const [isUpdating, setIsUpdating] = useState(false)

  useEffect(() => {
    // Ignore a failed check. The next check runs when the reader returns to the app.
    const checkForUpdate = () => void appUpdates.isAvailable().then(setIsAvailable, () => {})
    return callNowAndOnReturn(checkForUpdate)
  }, [])

  async function update() {
    setIsUpdating(true)
    try {
      await appUpdates.download()
      await appUpdates.restart()
    } catch (error) {
      reportError(error, ERRORS.APP_LEVEL)
    }
    setIsUpdating(false)
  }

  return (
    <View
      className="absolute inset-x-0 top-0 z-10"
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      {isAvailable && (
        <Pressable
          accessibilityRole="button"
          className="items-center bg-button px-4 py-3"
          disabled={isUpdating}
          onPress={update}
        >
          <Text className="text-center font-medium text-white">
            {isUpdating ? 'Updating...' : 'Update available. Tap to reload the app.'}
          </Text>
        </Pressable>
      )}
    </View>
  )
}
