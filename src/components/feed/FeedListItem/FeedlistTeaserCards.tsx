import { weakMapMemoize } from '@reduxjs/toolkit'
import { LargeTeaserCard, SmallTeaserCard, useFreshAge, type TeaserCardTheme } from '@/components/cards'
import { testProps } from '@/components/kit/testProps'
import { selectFfTopStoriesTimestampExperiment, selectFfTopStoriesTimestampExperimentActive } from '@/config'
import type { Teaser } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import { selectLargeTeaserTheme, selectStatusColor } from '@/data/theme'
import { Locators } from '@/theme/Locators'
import type { PressedTeaser } from '../useOpenTeaser'
import { createImage } from '@/components/cards'
import { getTimeSincePublish } from './getTimeSincePublish'
import { pressTeaser, type TeaserLayout } from './pressTeaser'

export type FeedListTeaserCardProps = {
  itemData: Teaser
  /** In the list. */
  index: number
  /** The title of the list's section. */
  feedTitle: string
  /** Of the pictures. */
  media2Url: string
  teaserCardStrings: { sponsored: string }
  teaserCardTheme: TeaserCardTheme
  station: string
  /** The screen that shows the list, for analytics. */
  screen: string
  onPress?: (teaser: PressedTeaser) => void
}

export function FeedlistLargeTeaserCard(props: FeedListTeaserCardProps) {
  const { itemData, media2Url, teaserCardTheme } = props
  const statusColor = useStatusColor(itemData)
  const largeTheme = useAppSelector(selectLargeTeaserTheme)
  return (
    <LargeTeaserCard
      {...useStoryProps(props, Locators.LargeTeaser)}
      imageUri={createImage(media2Url, itemData.largeTeaserImage, true, itemData.useNewRendering)}
      theme={mixTheme(teaserCardTheme, statusColor, largeTheme)}
    />
  )
}

export function FeedlistSmallTeaserCard(props: FeedListTeaserCardProps) {
  const { itemData, media2Url, teaserCardTheme } = props
  const { image, largeTeaserImage, useNewRendering } = itemData
  const statusColor = useStatusColor(itemData)
  return (
    <SmallTeaserCard
      {...useStoryProps(props, Locators.SmallTeaser)}
      imageUri={createImage(media2Url, image || largeTeaserImage, false, useNewRendering)}
      theme={mixTheme(teaserCardTheme, statusColor)}
    />
  )
}

const statusOf = ({ teaserStatus }: Teaser) => teaserStatus?.[0] ?? ''

const useStatusColor = (teaser: Teaser) =>
  useAppSelector((state) => selectStatusColor(state, statusOf(teaser)))

function useStoryProps(props: FeedListTeaserCardProps, layout: TeaserLayout) {
  const { itemData, index, feedTitle, teaserCardStrings } = props
  const { title, sectionTitle, publishedDate, sponsored, videoUrl, hasGallery, isRead } = itemData
  const experimentActive = useAppSelector(selectFfTopStoriesTimestampExperimentActive)
  const experimentVariation = useAppSelector(selectFfTopStoriesTimestampExperiment)
  const timeSincePublish = useFreshAge(() =>
    getTimeSincePublish({
      feedTitle,
      sectionTitle,
      publishedDate,
      experimentActive,
      experimentVariation,
    }),
  )
  return {
    ...testProps(`${sectionTitle ?? ''}_${layout}_pos_${index}`),
    title,
    storyStatus: statusOf(itemData),
    timeSincePublish,
    isSponsored: sponsored,
    hasVideo: !!videoUrl,
    hasGallery,
    isRead,
    strings: teaserCardStrings,
    onPress: () => pressTeaser(props, layout),
  }
}

/** One record for all cards that look the same, so that their styles are made once. */
const mixTheme = weakMapMemoize(
  (cardTheme: TeaserCardTheme, statusColor: string, largeTheme?: TeaserCardTheme): TeaserCardTheme => ({
    ...cardTheme,
    statusColor,
    ...largeTheme,
  }),
)
