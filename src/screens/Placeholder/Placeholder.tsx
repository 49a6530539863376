import { useRoute } from '@react-navigation/native'
import { Text, View } from 'react-native'

/** Shows its route's name in place of a screen that is still to be written. */
export function Placeholder() {
  const { name } = useRoute()
  return (
    <View className="flex-1 items-center justify-center bg-background">
      <Text className="text-lg text-text">{name}</Text>
    </View>
  )
}
