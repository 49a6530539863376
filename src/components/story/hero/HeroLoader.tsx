import { StyleSheet, View, type DimensionValue } from 'react-native'
import { Shimmer } from '@/components/cards/Shimmer'
import type { HeroTheme } from './HeroSection.styles'

type HeroLoaderProps = { theme: HeroTheme['loaders']; testID?: string }

/** Placeholder for title, byline, image, controls and the first lines while the story loads. */
export function HeroLoader({ theme, testID }: HeroLoaderProps) {
  const line = (width: DimensionValue, height: number, marginTop: number) => (
    <Shimmer theme={theme} style={[styles.line, { width, height, marginTop }]} />
  )
  // A pair of lines takes 58 points in height: 22 + 12 for the first and 12 + 12 for the second.
  // Unless a width is given, the second line is shorter, like the end of a paragraph.
  const text = (top: DimensionValue, bottom: DimensionValue = '60%') => (
    <>
      {line(top, 12, 22)}
      {line(bottom, 12, 12)}
    </>
  )
  return (
    <View testID={testID} aria-busy>
      <View style={styles.inset}>
        {line('100%', 24, 22)}
        {line('100%', 24, 5)}
        {line('30%', 24, 5)}
        {text('70%')}
      </View>
      <Shimmer theme={theme} style={styles.picture} />
      <View style={styles.inset}>
        {text('80%')}
        <View style={[styles.inset, styles.icons]}>
          {[0, 1, 2].map((icon) => (
            <View key={icon} style={styles.icon}>
              <Shimmer theme={theme} style={styles.iconBlock} />
              {line('90%', 16, 4)}
            </View>
          ))}
        </View>
        {text('100%')}
        {text('100%', '100%')}
        {text('100%', '100%')}
        {text('100%', '100%')}
      </View>
    </View>
  )
}

/**
 * The row of icons uses `inset` inside another `inset`, so it starts 40 points from the edge. The
 * radius of `line` is more than half of its greatest height, 24, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  inset: { paddingHorizontal: 20 },
  line: { borderRadius: 50 },
  picture: { width: '100%', aspectRatio: 16 / 9, marginTop: 33 },
  icons: { flexDirection: 'row', marginTop: 24 },
  icon: { flex: 1, alignItems: 'center' },
  iconBlock: { width: 30, height: 30 },
})
