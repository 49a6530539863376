/*
 * Puts three map previews around one harbor position into a single example. A press on a map
 * stores that map's name in shared state, and the text below the maps shows it, so a press can be
 * verified by reading the screen.
 */
import { NavigationContainer } from '@react-navigation/native'
import { useState } from 'react'
import { Text, View } from 'react-native'
import { TrafficMap, WeatherMapWithKeys } from '@/components/weather/map'
import type { Example } from '../Example'

const harbor = { latitude: 47.65, longitude: -122.4 }

/** Maps that work as buttons and cannot be moved. */
function Previews() {
  // Holds only the latest press: after the radar map and then the satellite map, the text reads
  // 'pressed: satellite'.
  const [pressed, setPressed] = useState('none')
  return (
    <View className="gap-4">
      <View className="h-56 w-full">
        <WeatherMapWithKeys {...harbor} zoomLevel="9" onPress={() => setPressed('radar')} testID="radar" />
      </View>
      <View className="h-56 w-full">
        <TrafficMap {...harbor} onPress={() => setPressed('traffic')} testID="traffic" />
      </View>
      <View className="h-56 w-full">
        <TrafficMap
          {...harbor}
          interactive={false}
          mapType="satellite"
          onPress={() => setPressed('satellite')}
          testID="satellite"
        />
      </View>
      <Text className="px-4 text-text">{`pressed: ${pressed}`}</Text>
    </View>
  )
}

export const examples: Example[] = [
  {
    name: 'map previews',
    render: () => (
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Previews />
      </NavigationContainer>
    ),
  },
]
