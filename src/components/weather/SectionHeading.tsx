import { StyleSheet, Text } from 'react-native'
import { useAppSelector } from '@/data/hooks'
import { selectWeatherScreenThemeConfig } from '@/data/theme'

/** Maximum font scale. With a larger font, the longest word of a heading would break on a small phone. */
export const MAX_HEADING_SCALE = 1.6

type SectionHeadingProps = { children: string; testID?: string }

export function SectionHeading({ children, testID }: SectionHeadingProps) {
  const { accentColor } = useAppSelector(selectWeatherScreenThemeConfig)
  return (
    <Text
      accessibilityRole="header"
      maxFontSizeMultiplier={MAX_HEADING_SCALE}
      testID={testID}
      style={[styles.heading, { color: accentColor }]}
    >
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: 16, marginVertical: 12, fontSize: 22, fontWeight: '900', lineHeight: 26 },
})
