/*
 * Renders a strip of preview images and a "see more" link for each gallery that has a known name
 * and at least one image. The gallery's name decides both the heading and the page on the
 * station's site, and the strip and the link share one handler that opens that page in the web
 * view screen. Image addresses are built from the base URL, the image's own path and a time
 * supplied by `LatestPicture`. Colours come from the weather screen's theme in the store.
 */
import { useMemo } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { IonIcon } from '@/components/kit/icons'
import { horizontalListProps } from '@/components/kit/horizontalList'
import { useAppSelector } from '@/data/hooks'
import { selectWeatherScreenThemeConfig } from '@/data/theme'
import type { WeatherGallery as Gallery } from '@/data/weather'
import { NavigateToWebviewScreen, useAppNavigation } from '@/navigation'
import { addTimestamp } from '@/lib/addTimestamp'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { usEnglishStrings } from '@/theme/usEnglishStrings'
import { LatestPicture } from '../LatestPicture'
import { SectionHeading } from '../SectionHeading'
import { SectionSeparator } from '../SectionSeparator'
import { GalleryType } from './getWeatherData'

/**
 * Upper limit, not a fixed count: a gallery with ten images shows its first three, and one with
 * two images shows both.
 */
export const MAX_NUMBER_TO_DISPLAY = 3

/**
 * Read once, when the module loads, so these labels don't follow a later change of the strings
 * object.
 */
const { weatherCams, weatherMaps, seeMoreLabel } = usEnglishStrings.strings.weatherScreen

/**
 * Any name except that of the camera gallery gets the maps label, so "Radar Maps" and "Map Widget"
 * share one heading with "Weather Maps".
 */
export const assignName = (name: string) =>
  name === GalleryType.WeatherCams ? weatherCams.headerLabel : weatherMaps.headerLabel

/**
 * Must split the names in the same way as `assignName`, or a heading would lead to the wrong page.
 * The path starts with a slash and is appended to `stationUrl` as it is, so a slash at the end of
 * that URL would be doubled.
 */
const pageOf = (name: string) => (name === GalleryType.WeatherCams ? '/weather/cameras' : '/weather/maps')

type WeatherGalleryProps = {
  galleries: Gallery[]
  /** URL of the station's website, which shows all images of the galleries. */
  stationUrl: string
  /** Base URL of the images. */
  baseUrl: string
  testID?: string
}

/** First images of each gallery. A tap on them opens the gallery's page on the station's website. */
export function WeatherGallery({ galleries, stationUrl, baseUrl, testID }: WeatherGalleryProps) {
  const navigation = useAppNavigation()
  const theme = useAppSelector(selectWeatherScreenThemeConfig)
  const styles = useMemo(() => styleGenerator(theme), [theme])
  // Widened to `string[]` because `includes` on the narrower union type wouldn't accept an
  // arbitrary gallery name.
  const kinds: string[] = Object.values(GalleryType)
  // `getWeatherData` returns two galleries even when it finds nothing. The test for images drops
  // such placeholders, so that no heading appears above an empty strip.
  const shown = galleries.filter(({ name, images }) => kinds.includes(name) && images && images.length > 0)

  // The name is also the React key, so two shown galleries must not have the same name. The
  // default for `images` just satisfies the type, because the filter has already removed galleries
  // without images. If none is left, the result is an empty array and nothing is rendered.
  return shown.map(({ name, images = [] }) => {
    const open = () => NavigateToWebviewScreen(navigation, stationUrl + pageOf(name))
    return (
      <View key={name} testID={testID}>
        <SectionHeading testID="header-label">{assignName(name)}</SectionHeading>
        <ScrollView {...horizontalListProps} overScrollMode="never" bounces={false}>
          <Pressable accessibilityRole="link" style={styles.strip} onPress={open}>
            {images.slice(0, MAX_NUMBER_TO_DISPLAY).map((image, index) => (
              <View key={index} style={styles.picture}>
                <View style={styles.image}>
                  <LatestPicture>
                    {({ time, onLoad }) => (
                      <BrakmontImage
                        uri={addTimestamp(baseUrl + image.url, time)}
                        style={styles.image}
                        onLoad={onLoad}
                      />
                    )}
                  </LatestPicture>
                </View>
                <Text style={styles.name}>{image.name}</Text>
              </View>
            ))}
          </Pressable>
        </ScrollView>
        <Pressable accessibilityRole="link" hitSlop={8} style={styles.seeMore} onPress={open}>
          <Text style={styles.seeMoreText}>{seeMoreLabel}</Text>
          <IonIcon name="chevron-forward-outline" size={22} color={theme.weatherRightIcon.color} />
        </Pressable>
        <SectionSeparator />
      </View>
    )
  })
}

/**
 * A picture takes 247 across (231 and a margin of 16), so three of them and the padding at the end
 * make 757, and the strip scrolls on a narrower screen. An image, its margin and one line of the
 * name are 133 + 16 + 20 = 169 high, which fits the minimum of 183. A second line makes 189, and
 * the strip grows.
 */
const styleGenerator = (theme: ApplicationTheme['weatherScreen']) =>
  StyleSheet.create({
    strip: { flexDirection: 'row', minHeight: 183, paddingRight: 16 },
    picture: { width: 231, marginLeft: 16 },
    image: { width: 231, height: 133, borderRadius: 5 },
    name: {
      marginTop: 16,
      color: theme.weatherGallery.fontColor,
      fontSize: 16,
      fontWeight: '600',
      lineHeight: 20,
    },
    seeMore: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-end',
      marginRight: 16,
      marginBottom: 16,
    },
    seeMoreText: { fontSize: 12, fontWeight: 'bold', ...theme.seeMoreText },
  })
