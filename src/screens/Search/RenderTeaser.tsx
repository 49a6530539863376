/*
 * Maps a story to the props of the small teaser card and adds the color of its status to the
 * shared card theme. The component is memoized, so a row is skipped when the list renders again
 * with the same props.
 */
import { memo, useMemo } from 'react'
import { SmallTeaserCard, useFreshAge } from '@/components/cards'
import type { Teaser } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import type { selectTeaserCardStrings } from '@/data/strings'
import { selectStatusColor, type selectTeaserNewsFeedThemeConfig } from '@/data/theme'
import { formatTimeSince } from '@/lib/timeTexts'

type RenderTeaserProps = {
  teaser: Teaser
  index: number
  strings: ReturnType<typeof selectTeaserCardStrings>
  teaserCardTheme: ReturnType<typeof selectTeaserNewsFeedThemeConfig>
  /**
   * Keep this function's identity stable between renders, or the memoized cards will all render
   * again.
   */
  onPress: (teaser: Teaser, index: number) => void
}

/** Card of a story in the search results. */
export const RenderTeaser = memo(function RenderTeaser({
  teaser,
  index,
  strings,
  teaserCardTheme,
  onPress,
}: RenderTeaserProps) {
  // ['Live', 'Weather'] becomes "Live, Weather". The color is looked up by this joined text, not
  // by the single statuses. A story without a status gives an empty string.
  const storyStatus = teaser.teaserStatus?.join(', ') ?? ''
  const statusColor = useAppSelector((state) => selectStatusColor(state, storyStatus))
  // Memoized so that the card gets the same theme object until a color or the shared theme
  // changes.
  const theme = useMemo(() => ({ ...teaserCardTheme, statusColor }), [teaserCardTheme, statusColor])

  return (
    <SmallTeaserCard
      title={teaser.title}
      imageUri={teaser.image}
      channel={teaser.categories?.[0]}
      timeSincePublish={useFreshAge(() => formatTimeSince(teaser.publishedDate))}
      storyStatus={storyStatus}
      isSponsored={teaser.sponsored}
      hasVideo={!!teaser.videoUrl}
      hasGallery={teaser.hasGallery}
      strings={strings}
      theme={theme}
      onPress={() => onPress(teaser, index)}
    />
  )
})
