import { View, type ColorValue } from 'react-native'
import { Locators } from '@/theme/Locators'
import { CacheableSvgImage } from '../kit/fileCache'

/** The logo keeps its own proportions and stands in the middle of this width. */
const SIZE = { width: 180, height: 34 }

/** The station's logo as a header's title; nothing without an address. */
export function StationLogo({ url, color }: { url: string; color: ColorValue }) {
  if (!url) return null
  return (
    <View
      testID={Locators.StationLogo}
      accessible
      accessibilityRole="image"
      accessibilityLabel="Station logo"
    >
      <CacheableSvgImage key={url} url={url} style={{ ...SIZE, color }} />
    </View>
  )
}
