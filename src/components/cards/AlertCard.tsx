/*
 * Measures its own width and hands it to each alert page, because a page needs a width in points
 * to size itself and its image. The pages then go to the carousel as ready elements, and one theme
 * object supplies both the card's background and the carousel's dot colours.
 */
import { useState } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { AlertContent, type AlertPage } from './AlertContent'
import { Carousel } from './Carousel'
import type { CarouselTheme } from './Carousel.styles'

type AlertCardProps = ViewProps & {
  content: AlertPage[]
  strings: { pinnedAlert: string; dismiss: string }
  theme?: CarouselTheme & { backgroundColor?: string }
}

/** Card with alerts to swipe through, one per page. */
export function AlertCard({ content, strings, theme, style, ...viewProps }: AlertCardProps) {
  // Stays 0 until the first layout event, so the pages have no width in the first render. Later
  // layout changes, such as a rotation, update it.
  const [width, setWidth] = useState(0)
  return (
    <View
      {...viewProps}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.card, { backgroundColor: theme?.backgroundColor ?? '#FFF' }, style]}
    >
      <Carousel
        theme={theme}
        items={content.map((page, index) => (
          <AlertContent key={index} {...page} strings={strings} width={width} />
        ))}
      />
    </View>
  )
}

const styles = StyleSheet.create({ card: { width: '100%', borderRadius: 15 } })
