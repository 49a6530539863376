import { useWindowDimensions, View, type ColorValue } from 'react-native'
import { Locators } from '@/theme/Locators'
import { CacheableSvgImage } from '../kit/fileCache'

/** Maximum width of the box around the logo. The logo is centred in the box and keeps its aspect ratio. */
const MAX_WIDTH = 180
const HEIGHT = 34
/** Space on each side of the logo, enough for the header's widest button, the toggle for the story shorts. */
const HEADER_BUTTON_WIDTH = 112

/** Station's logo as the title of a header. Renders nothing without a URL. */
export function StationLogo({ url, color }: { url: string; color: ColorValue }) {
  const room = useWindowDimensions().width - 2 * HEADER_BUTTON_WIDTH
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
