import { useState } from 'react'
import { Text, View } from 'react-native'
import { toError } from '@/lib/errors'
import { pushSdk } from '@/platform/push'
import { TestButton } from './TestButton'

const fetchChannelId = () =>
  pushSdk.getChannelId().then(
    (id) => id || 'Not available',
    (error) => toError(error).message || 'Failed to get channel ID',
  )

/** Shows and hides by which id the push service knows this installation, or why it cannot tell. */
export function ChannelId() {
  const [text, setText] = useState<string>()
  return (
    <>
      <TestButton
        title="Show Airship Channel ID"
        onPress={async () => setText(text ? undefined : await fetchChannelId())}
      />
      {!!text && (
        <View className="gap-1">
          <Text className="text-text">Airship Channel ID:</Text>
          <Text selectable className="font-semibold text-text">
            {text}
          </Text>
          <Text className="text-xs text-text">(long press to select and copy)</Text>
        </View>
      )}
    </>
  )
}
