import { View } from 'react-native'
import { selectWsiMapId, selectWsiMemberId } from '@/config'
import { LatestPicture } from '../LatestPicture'
import { WeatherMap, type WeatherMapProps } from './WeatherMap'

/**
 * Radar map that uses the station's account at the radar service. Reloads only when the reader refreshes the weather or
 * returns to an old map, because a reload resets the zoom.
 */
export const WeatherMapWithKeys = (props: Omit<WeatherMapProps, 'memberId' | 'mapId' | 'onLoad'>) => (
  <View className="h-full w-full">
    <LatestPicture>
      {({ isShown, onLoad }) => (
        <WeatherMap
          {...props}
          memberId={selectWsiMemberId()}
          mapId={selectWsiMapId()}
          onLoad={onLoad}
          testID={isShown ? props.testID : 'next-weather-map'}
        />
      )}
    </LatestPicture>
  </View>
)
