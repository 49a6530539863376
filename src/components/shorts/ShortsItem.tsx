/*
 * Chooses the view of one shorts page by the `teaserType` of its item. Teasers and ads receive the
 * item and all page props, the weather page only its height, and the other views nothing. Because
 * of `memo`, a page renders again only when one of its props changes.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { CustomTeaserCard } from '@/components/cards'
import { TeaserType } from '@/data/feeds'
import { ShortsDfpAd } from './ad'
import { ShortsGeneralAlerts } from './alerts'
import { ShortsFeedbackItem } from './feedback'
import type { ShortPageProps } from './ShortPageProps'
import { ShortsTeaserView } from './ShortsTeaserView'
import { WeatherWidgetShorts } from './weather'

export const ShortsItem = memo(function ShortsItem({ item, ...page }: ShortPageProps) {
  switch (item.teaserType) {
    case TeaserType.Teaser:
      // `item` is passed separately from `page`, because the `case` narrows its type only on
      // `item` itself.
      return <ShortsTeaserView {...page} item={item} />
    case TeaserType.WeatherWidget:
      return <WeatherWidgetShorts height={page.height} />
    case TeaserType.ShortsFeedback:
      return <ShortsFeedbackItem />
    case TeaserType.DfpAd:
      return <ShortsDfpAd {...page} item={item} />
    case TeaserType.GeneralAlertScroller:
      return <ShortsGeneralAlerts />
    case TeaserType.Custom:
      return (
        <View className="flex-1 justify-center overflow-hidden">
          <CustomTeaserCard />
        </View>
      )
    // Items of any other type leave their page empty instead of causing an error.
    default:
      return null
  }
})
