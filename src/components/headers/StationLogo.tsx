import { useWindowDimensions, View, type ColorValue } from 'react-native'
import { Locators } from '@/theme/Locators'
import { CacheableSvgImage } from '../kit/fileCache'

/** The logo keeps its own proportions and stands in the middle of this width. */
const MAX_WIDTH = 180
const HEIGHT = 34
/** For the header's widest button, the switch of the shorts. */
const ROOM_BESIDE = 112

/** The station's logo as a header's title; nothing without an address. */
export function StationLogo({ url, color }: { url: string; color: ColorValue }) {
  const room = useWindowDimensions().width - 2 * ROOM_BESIDE
  if (!url) return null
  return (
    <View
      testID={Locators.StationLogo}
      accessible
      accessibilityRole="image"
      accessibilityLabel="Station logo"
    >
      <CacheableSvgImage
        key={url}
        url={url}
        style={{ width: Math.min(MAX_WIDTH, room), height: HEIGHT, color }}
      />
    </View>
  )
}
