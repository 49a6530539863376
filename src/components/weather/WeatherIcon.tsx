import { View, type ColorValue } from 'react-native'
import { CacheableSvgImage } from '@/components/kit/fileCache'

type WeatherIconProps = {
  url?: string
  size: number
  color?: ColorValue
  /** Description for screen readers. Only needed when no text says the same. */
  label?: string
  testID?: string
}

/** SVG icon. Without a URL, it leaves an empty space of the same size. */
export const WeatherIcon = ({ url, size, color, label, testID }: WeatherIconProps) => (
  <View
    style={{ width: size, height: size }}
    role={label ? 'img' : undefined}
    aria-label={label}
    testID={testID}
  >
    {url ? <CacheableSvgImage key={url} url={url} style={{ width: size, height: size, color }} /> : null}
  </View>
)
