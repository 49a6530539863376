/*
 * Renders forecast HTML and cuts it if it is too tall. The block is first laid out in full. If its
 * height exceeds the maximum, the view remembers this HTML, limits the height and lays a fade with
 * a button over the end. Pressing the button removes the limit with an animation, and the button
 * disappears afterwards. Links go to `onLinkPress` only if their scheme is allowed.
 */
import RenderHTML, { type RenderersProps } from '@native-html/render'
import { LinearGradient } from 'expo-linear-gradient'
import { memo, useMemo, useState } from 'react'
import { LayoutAnimation, Pressable, Text, useWindowDimensions, View } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { selectBaseSiteUrl } from '@/config'
import { transparentize } from '@/lib/transparentize'
import { Locators } from '@/theme/Locators'
import {
  generateLatestForecastStyles,
  generateTagStyles,
  MAX_HEIGHT,
  type LatestForecastTheme,
} from './LatestForecastView.styles'

type LatestForecastViewProps = {
  source: { html: string }
  theme?: LatestForecastTheme
  onLinkPress?: (url: string) => void
  testID?: string
}

const NO_THEME: LatestForecastTheme = {}

/** Forecast written by meteorologists. A long text is cut until the reader presses "SEE MORE". */
export const LatestForecastView = memo(function LatestForecastView({
  source,
  theme = NO_THEME,
  onLinkPress,
  testID,
}: LatestForecastViewProps) {
  /** HTML of the last text that was too long. Not a boolean, because the next text may be shorter. */
  const [longText, setLongText] = useState<string>()
  // Becomes false as soon as another text arrives, without an effect to reset the state. The new
  // text is then measured uncut.
  const expandable = longText === source.html
  const [expanded, setExpanded] = useState(false)
  // Separate from `expanded`, because the button stays until the expanding animation has ended.
  const [showsButton, setShowsButton] = useState(true)
  const { width, fontScale } = useWindowDimensions()
  const styles = useMemo(() => generateLatestForecastStyles(theme, expanded), [theme, expanded])
  const tagsStyles = useMemo(() => generateTagStyles(theme), [theme])
  const renderersProps = useMemo((): Partial<RenderersProps> => {
    const markers = { markerTextStyle: styles.listsPrefixes }
    // Web, email and phone links pass, in upper or lower case. Others are dropped without a call.
    // Relative links pass too, since they have been resolved against `baseUrl` before the press.
    return {
      a: { onPress: (_event, url) => void (/^(https?|mailto|tel):/i.test(url) && onLinkPress?.(url)) },
      ul: markers,
      ol: markers,
    }
  }, [styles.listsPrefixes, onLinkPress])
  const html = useMemo(() => ({ ...source, baseUrl: selectBaseSiteUrl() }), [source])

  // A layout animation applies to the next layout change, so each `configureNext` must come before
  // its state change. The callback runs after the first animation and fades the button out in 100
  // ms.
  const expand = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut, () => {
      LayoutAnimation.configureNext(LayoutAnimation.create(100, 'linear', 'opacity'))
      setShowsButton(false)
    })
    setExpanded(true)
  }

  // Should match the background behind the text. The four gradient colours are evenly spaced, so
  // only the top third of the fade, about 28 of 85, is a transition, and the rest is solid behind
  // the button.
  const fadeColor = theme.expandToggleButton ?? '#FFFFFF'
  // The `key` mounts the HTML again when the system's font scale changes. The 36 taken from the
  // window width is the horizontal padding of `styles.text`, 16 + 20.
  return (
    <View testID={testID}>
      <View
        style={styles.block}
        testID="layout-view"
        onLayout={({ nativeEvent }) => {
          // There is deliberately no else branch. A text of 500 is cut to 312, and the next layout
          // event reports a height below the maximum. Clearing the state then would undo the cut.
          if (nativeEvent.layout.height > MAX_HEIGHT) setLongText(source.html)
        }}
      >
        <View style={[styles.text, expandable && styles.longText]}>
          <RenderHTML
            key={fontScale}
            source={html}
            contentWidth={width - 36}
            tagsStyles={tagsStyles}
            baseStyle={theme.p}
            renderersProps={renderersProps}
          />
        </View>
        {expandable && showsButton && (
          <LinearGradient
            colors={[transparentize(fadeColor, 0), fadeColor, fadeColor, fadeColor]}
            style={styles.fade}
          >
            <View testID={Locators.seeMoreButton}>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="Show More"
                testID="see-more-button"
                style={styles.seeMore}
                onPress={expand}
              >
                <View style={styles.side} />
                <Text style={styles.seeMoreText}>SEE MORE</Text>
                <IonIcon name="chevron-down" size={24} style={styles.side} color={theme.seeMore?.color} />
              </Pressable>
            </View>
          </LinearGradient>
        )}
      </View>
    </View>
  )
})
