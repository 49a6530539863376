/*
 * Renders one page of the alert card from top to bottom: heading with an optional dismiss link,
 * image, and a text panel that overlaps the image. The parent passes the measured width, and both
 * the page and the image are sized from it. Optional parts appear only when their text or handler
 * is given.
 */
import { useMemo } from 'react'
import { Text, TouchableOpacity, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { calculateHeight } from '@/lib/calculateHeight'
import { generateAlertContentStyles, type AlertContentTheme } from './AlertContent.styles'

export type AlertPage = {
  /** Type of the alert, shown at the end of the heading. */
  reason: string
  /**
   * Width and height of the source image, from which `calculateHeight` gets the displayed height
   * for the page's width.
   */
  image: { uri: string; width: number; height: number }
  title: string
  /**
   * An empty text leaves out the body. The `!!` in the condition keeps the empty string itself
   * from becoming a child of the panel, where React Native accepts no bare text.
   */
  text: string
  buttonText: string
  /**
   * Without this handler the page has no dismiss link.
   */
  dismiss?: () => void
  /**
   * Without this handler the button is left out, even if `buttonText` is set.
   */
  onPressButton?: () => void
  theme?: AlertContentTheme
}

type AlertContentProps = AlertPage & { strings: { pinnedAlert: string; dismiss: string }; width: number }

/**
 * One shared object, so that pages without a theme keep their memoized styles. A `{}` default in
 * the parameters would be new on each render.
 */
const NO_THEME: AlertContentTheme = {}

export function AlertContent({
  reason,
  image,
  title,
  text,
  buttonText,
  dismiss,
  onPressButton,
  theme = NO_THEME,
  strings,
  width,
}: AlertContentProps) {
  const styles = useMemo(() => generateAlertContentStyles(theme), [theme])
  return (
    <View style={{ width }}>
      <View style={styles.header}>
        <Text testID="heading" style={styles.heading}>{`${strings.pinnedAlert}: ${reason}`}</Text>
        {dismiss && (
          <Text testID="dismiss" accessibilityRole="button" onPress={dismiss} style={styles.dismiss}>
            {strings.dismiss}
          </Text>
        )}
      </View>
      <BrakmontImage
        uri={image.uri}
        style={{ width, height: calculateHeight(width, image.height, image.width) }}
      />
      <View style={styles.panel}>
        <Text testID="title" style={styles.title}>
          {title}
        </Text>
        {!!text && (
          <Text testID="body" style={styles.body}>
            {text}
          </Text>
        )}
        <View style={styles.rule} />
        {onPressButton && (
          <TouchableOpacity
            testID="seeMore"
            accessibilityRole="button"
            onPress={onPressButton}
            style={styles.button}
          >
            <Text style={styles.buttonText}>{buttonText}</Text>
          </TouchableOpacity>
        )}
      </View>
    </View>
  )
}
