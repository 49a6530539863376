import '@/theme/global.css'
import { Text, View } from 'react-native'

export function App() {
  return (
    <View className="flex-1 items-center justify-center bg-red-500">
      <Text className="text-white">Hello</Text>
    </View>
  )
}
