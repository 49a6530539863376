/*
 * Shows the recommendation wall for the weather page if the configuration enables it. The
 * component takes no props and is memoized, so it renders again for a change in its own selectors
 * or in dark mode, not when the weather screen does.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { openOwnPage, TaboolaWall } from '@/components/recommendations'
import { selectPublisherBaseUrl, selectShouldShowTaboolaTeasers } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { useDarkmode } from '@/data/theme'
import { Locators } from '@/theme/Locators'

/** Recommended pages of the station and its advertisers. */
export const Recommendations = memo(function Recommendations() {
  // The selector ignores the store's state, but calling it through the hook evaluates it again
  // when the store changes.
  const isEnabled = useAppSelector(() => selectShouldShowTaboolaTeasers())
  const siteUrl = useAppSelector(selectPublisherBaseUrl)
  const darkMode = useDarkmode()
  if (!isEnabled) return null
  return (
    <TaboolaWall
      storyUrl={`${siteUrl}/weather`}
      section="weather"
      darkMode={darkMode}
      style={styles.wall}
      testID={Locators.Taboola}
      onClick={openOwnPage}
    />
  )
})

const styles = StyleSheet.create({ wall: { marginTop: 24, marginHorizontal: 16 } })
