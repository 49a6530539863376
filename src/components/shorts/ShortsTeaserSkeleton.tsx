/*
 * Draws a shimmering placeholder in the shape of a story page, with a picture area, a row of two
 * short bars and a column of text bars, all in the theme read from the store.
 */
import { View } from 'react-native'
import { Shimmer } from '@/components/cards'
import { useAppSelector } from '@/data/hooks'
import { selectTeaserNewsFeedThemeConfig } from '@/data/theme'

const META = { height: 12, width: '25%' } as const
/**
 * Gives six bars from top to bottom: three of height 24, two of 16 and one of 40. The list is
 * never reordered, so the index can serve as the React key.
 */
const LINES = [
  ...Array.from({ length: 3 }, () => ({ height: 24, width: '100%' }) as const),
  ...Array.from({ length: 2 }, () => ({ height: 16, width: '100%' }) as const),
  { height: 40, width: '100%' },
] as const

export function ShortsTeaserSkeleton() {
  const theme = useAppSelector(selectTeaserNewsFeedThemeConfig)
  return (
    <View testID="shorts-skeleton" className="flex-1 gap-3">
      <Shimmer theme={theme} style={{ height: '39%' }} />
      <View className="gap-4 px-4 pt-1">
        <View className="flex-row gap-3">
          <Shimmer theme={theme} style={META} />
          <Shimmer theme={theme} style={META} />
        </View>
        {LINES.map((line, at) => (
          <Shimmer key={at} theme={theme} style={line} />
        ))}
      </View>
    </View>
  )
}
