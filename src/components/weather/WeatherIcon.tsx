import { View, type ColorValue } from 'react-native'
import { CacheableSvgImage } from '@/components/kit/fileCache'

type WeatherIconProps = { url?: string; size: number; color?: ColorValue; testID?: string }

/** A condition's vector picture; without an address it keeps its place. */
export const WeatherIcon = ({ url, size, color, testID }: WeatherIconProps) => (
  <View style={{ width: size, height: size }} testID={testID}>
    {url ? <CacheableSvgImage key={url} url={url} style={{ width: size, height: size, color }} /> : null}
  </View>
)
