import { Text, View } from 'react-native'

/** Shows the id of this installation at the push service, or the reason why there is none. */
export const ChannelId = ({ text }: { text: string }) => (
  <View className="gap-1">
    <Text className="text-text">Airship Channel ID:</Text>
    <Text selectable className="font-semibold text-text">
      {text}
    </Text>
    <Text className="text-xs text-text">(long press to select and copy)</Text>
  </View>
)
