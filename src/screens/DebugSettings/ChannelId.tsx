import { Text, View } from 'react-native'

/** By which id the push service knows this installation, or why it cannot tell. */
export const ChannelId = ({ text }: { text: string }) => (
  <View className="gap-1">
    <Text className="text-text">Airship Channel ID:</Text>
    <Text selectable className="font-semibold text-text">
      {text}
    </Text>
    <Text className="text-xs text-text">(long press to select and copy)</Text>
  </View>
)
