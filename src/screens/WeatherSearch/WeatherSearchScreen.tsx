/*
 * Shows a search field above one list that serves two purposes. Until the text is long enough to
 * search, the list header offers the station's place and the recent places; after that the header
 * is empty and only found places are listed. `usePlaceSearch` turns typing into searches and
 * reports their status, while the results arrive separately through `foundPlaces`. The spinner and
 * the note about no results belong to the empty list, so earlier results stay visible during a new
 * search.
 */
import { useMemo } from 'react'
import { ActivityIndicator, View } from 'react-native'
import { dismissKeyboardOnDrag } from '@/components/kit/dismissKeyboardOnDrag'
import { List } from '@/components/kit/list'
import { NoResults } from '@/components/kit/NoResults'
import { SearchField } from '@/components/kit/SearchField'
import type { WeatherLocation } from '@/data/weather'
import { CityText } from './CityText'
import { formatCityModelInformation } from './formatCityModelInformation'
import { usePlaceSearch } from './usePlaceSearch'
import { generateWeatherSearchStyles, type WeatherSearchTheme } from './WeatherSearchScreen.styles'

type WeatherSearchScreenProps = Parameters<typeof usePlaceSearch>[0] & {
  theme: WeatherSearchTheme
  stationPlace: WeatherLocation
  /** Places that the reader has chosen before, newest first. */
  recentPlaces: WeatherLocation[]
  /**
   * Rendered whether or not a search is active, so `clear` has to empty it, or old results would
   * appear below the recent places.
   */
  foundPlaces: WeatherLocation[]
  choose: (place: WeatherLocation) => void
  /**
   * Given only to the rows of recent places, so the other rows have no remove button.
   */
  remove: (zip: string) => void
}

export function WeatherSearchScreen({
  theme,
  stationPlace,
  recentPlaces,
  foundPlaces,
  choose,
  remove,
  ...search
}: WeatherSearchScreenProps) {
  const styles = useMemo(() => generateWeatherSearchStyles(theme), [theme])
  // Cancelling passes an empty text to `changeText`, which is too short and so resets the search.
  const { isSearching, status, changeText } = usePlaceSearch(search)
  const row = { theme: theme.SearchField, onPress: choose }

  return (
    <View style={styles.container}>
      <SearchField
        placeholder="Search City or Zip Code"
        onChangeText={changeText}
        onCancel={() => changeText('')}
      />
      <List
        data={foundPlaces}
        keyExtractor={formatCityModelInformation}
        renderItem={({ item }) => <CityText {...row} city={item} />}
        {...dismissKeyboardOnDrag}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListEmptyComponent={
          <>
            {status === 'running' && <ActivityIndicator color={theme.SearchField.input.activeBorderColor} />}
            {status === 'answered' && <NoResults />}
          </>
        }
        ListHeaderComponent={
          isSearching ? null : (
            <>
              <CityText {...row} city={stationPlace} isBorder />
              {recentPlaces.map((place) => (
                <CityText
                  key={formatCityModelInformation(place)}
                  {...row}
                  city={place}
                  removePreviousLocation={remove}
                />
              ))}
            </>
          )
        }
      />
    </View>
  )
}
