import { useMemo, type ReactNode } from 'react'
import { Pressable, Text, View, type PressableProps } from 'react-native'
import { generateAdCardStyles, type AdCardTheme } from './AdCard.styles'

type AdCardProps = Omit<PressableProps, 'children' | 'style' | 'onPress'> & {
  strings: { advertisement: string }
  theme?: AdCardTheme
  children?: ReactNode
  adLoaded?: boolean
  /** On the splash screen, the label only appears when the ad has loaded. */
  isSplash?: boolean
  showBorderBottom?: boolean
  textBottomMargin?: boolean
  onPress?: () => void
}

const NO_THEME: AdCardTheme = {}

/** Frame of a display ad, with a label that distinguishes the ad from the news. */
export function AdCard({
  strings,
  theme = NO_THEME,
  children,
  adLoaded = false,
  isSplash = false,
  showBorderBottom = true,
  textBottomMargin = false,
  onPress,
  ...frameProps
}: AdCardProps) {
  const styles = useMemo(
    () => generateAdCardStyles(theme, showBorderBottom, textBottomMargin),
    [theme, showBorderBottom, textBottomMargin],
  )
  return (
    <Pressable {...frameProps} onPress={() => onPress?.()} style={styles.card}>
      {(!isSplash || adLoaded) && <Text style={styles.label}>{strings.advertisement}</Text>}
      <View style={styles.ad}>{children}</View>
    </Pressable>
  )
}
