/*
 * Renders a place as a row with city and state in separate texts and, if requested, a button that
 * removes it. Tapping the text area passes the whole place to `onPress`, while the button passes
 * only the zip code. The two touch areas are siblings, so pressing the button does not also choose
 * the place.
 */
import { memo, useMemo } from 'react'
import { Pressable, Text, TouchableOpacity, View } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import type { WeatherLocation } from '@/data/weather'
import { Locators } from '@/theme/Locators'
import { generateCityTextStyles } from './CityText.styles'
import type { WeatherSearchTheme } from './WeatherSearchScreen.styles'

type CityTextProps = {
  theme: WeatherSearchTheme['SearchField']
  city: WeatherLocation
  /**
   * Compared by identity in `memo`, like the other props, so a new function renders the row again.
   */
  onPress: (city: WeatherLocation) => void
  /** Removes the place from the list. If undefined, the row has no button for this. */
  removePreviousLocation?: (zip: string) => void
  /**
   * Draws an outline in the theme's active border colour.
   */
  isBorder?: boolean
}

/** Row with a place that the reader can choose. */
export const CityText = memo(function CityText({
  theme,
  city,
  onPress,
  removePreviousLocation,
  isBorder = false,
}: CityTextProps) {
  const styles = useMemo(() => generateCityTextStyles(theme), [theme])
  // 'Port Haskell, WA' gives 'Port Haskell' and 'WA'; the space after the comma is optional.
  // Without a comma, `state` is undefined, so the separator is left out and the state text stays
  // empty. Parts after a second comma are dropped.
  const [name, state] = city.title.split(/, ?/)

  return (
    <View style={[styles.row, isBorder && styles.outline]}>
      <TouchableOpacity
        testID="citylist-item"
        accessibilityRole="button"
        hitSlop={4}
        activeOpacity={0.5}
        style={[styles.place, !!removePreviousLocation && styles.beforeControl]}
        onPress={() => onPress(city)}
      >
        <Text testID={Locators.PreviousSearchedCity} numberOfLines={1} style={[styles.text, styles.city]}>
          {name}
        </Text>
        {!!state && <Text style={styles.text}>, </Text>}
        <Text testID={Locators.PreviousSearchedState} numberOfLines={1} style={[styles.text, styles.state]}>
          {state}
        </Text>
      </TouchableOpacity>
      {removePreviousLocation && (
        <Pressable
          testID={Locators.RemovePreviousLocation}
          accessibilityRole="button"
          hitSlop={4}
          style={styles.control}
          onPress={() => removePreviousLocation(city.zip)}
        >
          <IonIcon
            name="close"
            testID="delete-location-button"
            accessibilityLabel="Delete location"
            style={styles.controlIcon}
          />
        </Pressable>
      )}
    </View>
  )
})
