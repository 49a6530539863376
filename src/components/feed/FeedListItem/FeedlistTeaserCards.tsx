import { weakMapMemoize } from '@reduxjs/toolkit'
import {
  createImage,
  LargeTeaserCard,
  SmallTeaserCard,
  useFreshAge,
  type TeaserCardTheme,
} from '@/components/cards'
import { testProps } from '@/components/kit/testProps'
import type { Teaser } from '@/data/feeds'
import { getStatusColor, type selectCommonColors } from '@/data/theme'
import { Locators } from '@/theme/Locators'
import type { PressedTeaser } from '../useOpenTeaser'
import { getTimeSincePublish } from './getTimeSincePublish'
import { handleTeaserPress, type TeaserLayout } from './handleTeaserPress'

export type FeedListTeaserCardProps = {
  itemData: Teaser
  index: number
  /** Title of the whole list. `itemData.sectionTitle` is the title of the story's group in the list. */
  feedTitle: string
  /** Base URL of the image service. */
  media2Url: string
  teaserCardStrings: { sponsored: string }
  teaserCardTheme: TeaserCardTheme
  /** Overrides `teaserCardTheme` for large cards. */
  largeTeaserTheme: TeaserCardTheme
  colors: ReturnType<typeof selectCommonColors>
  /**
   * If `experimentActive` and `experimentVariation` are true, the first group of Top Stories shows the age of its
   * stories.
   */
  experimentActive: boolean
  experimentVariation: boolean
  station: string
  /** Name of the screen that shows the list, for analytics. */
  screen: string
  onPress?: (teaser: PressedTeaser) => void
}

export function FeedlistLargeTeaserCard(props: FeedListTeaserCardProps) {
  const { itemData, media2Url, teaserCardTheme, largeTeaserTheme } = props
  return (
    <LargeTeaserCard
      {...useStoryProps(props, Locators.LargeTeaser)}
      imageUri={createImage(media2Url, itemData.largeTeaserImage, true, itemData.useNewRendering)}
      theme={mixTheme(teaserCardTheme, statusColorOf(props), largeTeaserTheme)}
    />
  )
}

export function FeedlistSmallTeaserCard(props: FeedListTeaserCardProps) {
  const { itemData, media2Url, teaserCardTheme } = props
  const { image, largeTeaserImage, useNewRendering } = itemData
  return (
    <SmallTeaserCard
      {...useStoryProps(props, Locators.SmallTeaser)}
      imageUri={createImage(media2Url, image || largeTeaserImage, false, useNewRendering)}
      theme={mixTheme(teaserCardTheme, statusColorOf(props))}
    />
  )
}

const statusOf = ({ teaserStatus }: Teaser) => teaserStatus?.[0] ?? ''
const statusColorOf = ({ itemData, colors }: FeedListTeaserCardProps) =>
  getStatusColor(colors, statusOf(itemData))

function useStoryProps(props: FeedListTeaserCardProps, layout: TeaserLayout) {
  const { itemData, index, feedTitle, teaserCardStrings, experimentActive, experimentVariation } = props
  const { title, sectionTitle, publishedDate, sponsored, videoUrl, hasGallery } = itemData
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
    strings: teaserCardStrings,
    onPress: () => handleTeaserPress(props, layout),
  }
}

/** Returns the same object for all cards with the same look, so that their styles are only created once. */
const mixTheme = weakMapMemoize(
  (cardTheme: TeaserCardTheme, statusColor: string, largeTheme?: TeaserCardTheme): TeaserCardTheme => ({
    ...cardTheme,
    statusColor,
    ...largeTheme,
  }),
)
