/*
 * Shows a configured image and, on a press, logs the click and opens the configured page. The card
 * renders nothing when the feature is off, when a URL is missing or while the image counts as
 * failed.
 */
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { selectCustomTeaserConfig, selectFfEnableCustomTeaser, selectPropertyConfigId } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { handleCustomWebview, SCREENS } from '@/navigation'
import { Events4, getAnalytics4 } from '@/services/analytics'

/** Image that opens a web page. The remote configuration contains the URLs of the image and the page. */
export function CustomTeaserCard() {
  // The image is square until it has loaded and its real proportions are known.
  const [aspectRatio, setAspectRatio] = useState(1)
  const [hasFailed, setHasFailed] = useState(false)
  // Clearing the flag mounts the image again, which starts a new attempt to load it.
  useAutoRetry(hasFailed, () => setHasFailed(false))
  const isEnabled = useAppSelector(selectFfEnableCustomTeaser)
  const config = useAppSelector(selectCustomTeaserConfig)
  const { imageUri, webUrl, clickSection, sectionTitle } = config
  // Must stay below the hooks, since React needs the same hooks in each render.
  if (!isEnabled || !imageUri || !webUrl || hasFailed) return null

  // The log call isn't awaited, so analytics can't delay the page.
  const open = () => {
    const station = selectPropertyConfigId()
    void getAnalytics4().logEvent(
      Events4.CustomTeaserClick,
      { station, screen_type: SCREENS.WEB_VIEW, screen: webUrl, click_section: clickSection },
      { link_type: 'custom_teaser' },
    )
    handleCustomWebview(config, station)
  }

  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel={sectionTitle}
      onPress={open}
      style={{ width: '100%' }}
    >
      <BrakmontImage
        uri={imageUri}
        testID="custom-teaser-image"
        style={{ width: '100%', aspectRatio }}
        onLoad={({ source: { width, height } }) => {
          // An image of 1200 by 400 gives a ratio of 3. A size of 0 would give 0, Infinity or NaN,
          // so the earlier ratio is kept.
          if (width && height) setAspectRatio(width / height)
        }}
        onError={() => setHasFailed(true)}
      />
    </TouchableOpacity>
  )
}
