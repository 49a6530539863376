import { useState } from 'react'
import { Pressable, Text, useWindowDimensions, View } from 'react-native'
import { createImage, TeaserTitle, useFreshAge } from '@/components/cards'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { IonIcon } from '@/components/kit/icons'
import { selectStoryShortsAssets } from '@/config'
import { selectMedia2Url } from '@/data/config'
import type { Teaser } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import { selectCommonColors, selectStatusColor } from '@/data/theme'
import { formatTimeSince } from '@/lib/timeTexts'
import { openStoryShort, READ_FULL_STORY_BUTTON_LABEL } from './openStoryShort'
import type { ShortPageProps } from './ShortPageProps'
import { useStoryLabel } from './useStoryLabel'

const INSET = 16
const GAP = 18
const BOTTOM = 24
const HEAD_GAP = 16
/** Height of the text above the headline: status, section and age, on up to two lines. */
const META = 32
const TITLE_LINE = 32
const SUMMARY_LINE = 26
const LINK_LINE = 24

type PageSize = { width: number; height: number; fontScale: number }

/** Maximum number of headline lines that leaves room for the link "READ FULL STORY" at the bottom of the page. */
function countTitleLines({ height, fontScale }: PageSize) {
  const forTitle = height - BOTTOM - 2 * INSET - HEAD_GAP - GAP - (META + LINK_LINE) * fontScale
  return Math.max(Math.floor(forTitle / (TITLE_LINE * fontScale)), 1)
}

/**
 * Number of summary lines that fit between the headline and the link "READ FULL STORY". Reserves space for the image
 * above the headline: enough for a ratio of 16:9, but at most half of the page.
 */
function countSummaryLines({ width, height, fontScale }: PageSize, headHeight: number) {
  const forText = height - BOTTOM - 2 * INSET - headHeight - 2 * GAP - LINK_LINE * fontScale
  const picture = Math.min(width * (9 / 16), height / 2)
  const line = SUMMARY_LINE * fontScale
  // If no line fits below the image, the image shrinks to make room for one.
  return Math.max(Math.floor((forText - picture) / line), forText >= line ? 1 : 0)
}

/** Page with the image, headline and summary of a story. A tap anywhere opens the story. */
export function ShortsTeaserView(page: ShortPageProps<Teaser>) {
  const { item, height } = page
  const { title, summary, teaserStatus, publishedDate, videoUrl, hasGallery } = item
  const { width, fontScale } = useWindowDimensions()
  const [headHeight, setHeadHeight] = useState(0)
  const media2Url = useAppSelector(selectMedia2Url)
  const status = teaserStatus?.[0]
  const statusColor = useAppSelector((state) => selectStatusColor(state, status ?? ''))
  const color = useAppSelector((state) => selectCommonColors(state).TEXT_COLOR)
  const label = useStoryLabel(item)
  const age = useFreshAge(() => formatTimeSince(publishedDate, true))
  const size = { width, height, fontScale }
  const lines = headHeight && countSummaryLines(size, headHeight)
  const meta = [label?.toUpperCase(), age].filter(Boolean)

  return (
    <Pressable
      accessibilityRole="link"
      testID="shorts-teaser-view-root"
      unstable_pressDelay={80}
      className="flex-1 bg-background active:opacity-60"
      style={{ paddingBottom: BOTTOM }}
      onPress={() => openStoryShort(page)}
    >
      <View className="min-h-0 flex-1 overflow-hidden">
        <BrakmontImage
          uri={createImage(media2Url, item.largeTeaserImage || item.image, true, item.useNewRendering)}
          contentFit="cover"
          className="absolute inset-0"
        />
      </View>
      <View style={{ padding: INSET, gap: GAP }}>
        <View
          style={{ gap: HEAD_GAP }}
          onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)}
        >
          <Text className="text-xs font-bold text-grey-800">
            {status && <Text style={{ color: statusColor }}>{status.toUpperCase()}</Text>}
            {status && meta.length > 0 && ' • '}
            {meta.join(' • ')}
          </Text>
          <TeaserTitle
            title={title}
            hasVideo={Boolean(videoUrl)}
            hasGallery={hasGallery}
            iconSize={14}
            numberOfLines={countTitleLines(size)}
            color={color}
            icons={useAppSelector(selectStoryShortsAssets)}
            style={{ fontSize: 24, lineHeight: TITLE_LINE, fontWeight: '700', color }}
            testID="shorts-teaser-title"
          />
        </View>
        {Boolean(summary) && (headHeight === 0 || lines > 0) && (
          <Text numberOfLines={lines || undefined} className="text-base/[26px] text-text">
            {summary}
          </Text>
        )}
        <View className="flex-row items-center">
          <Text className="text-base/6 font-bold text-cta">{READ_FULL_STORY_BUTTON_LABEL}</Text>
          <IonIcon name="chevron-forward-outline" size={24} className="text-cta" />
        </View>
      </View>
    </Pressable>
  )
}
