import { memo } from 'react'
import { Pressable, Text, View } from 'react-native'
import { createImage } from '@/components/cards'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import type { Teaser } from '@/data/feeds'
import { useStoryLabel } from './useStoryLabel'

type MiniStoryShortProps = {
  teaser: Teaser
  /** Index in the strip, starting at 0. */
  position: number
  /** Base URL of the image service. */
  media2Url: string
  onPress: (teaser: Teaser, position: number) => void
  testID?: string
}

/** Tall card for a story in a horizontal strip, with the image above the headline. */
export const MiniStoryShort = memo(function MiniStoryShort({
  teaser,
  position,
  media2Url,
  onPress,
  testID = 'mini-story-short',
}: MiniStoryShortProps) {
  const { title, largeTeaserImage, image, useNewRendering, categories, sponsored } = teaser
  const category = useStoryLabel(teaser) || categories?.[0] || ''
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={`${sponsored ? 'sponsored ' : ''}story: ${title}`}
      testID={testID}
      className="h-[425px] w-[240px] overflow-hidden rounded-2xl border border-border bg-background active:opacity-80"
      onPress={() => onPress(teaser, position)}
    >
      <BrakmontImage
        uri={createImage(media2Url, largeTeaserImage || image, true, useNewRendering)}
        contentFit="cover"
        // Shrinks when a large font needs more room for the text.
        className="h-[290px] w-full shrink"
        testID={`${testID}-image`}
      />
      <View className="grow gap-1.5 px-3.5 pb-1 pt-3">
        <Text
          numberOfLines={1}
          className="text-[11px] font-bold uppercase tracking-wider text-cta"
          testID={`${testID}-category`}
        >
          {category}
        </Text>
        <Text
          numberOfLines={4}
          className="text-lg font-bold leading-[22px] text-text"
          testID={`${testID}-headline`}
        >
          {title}
        </Text>
      </View>
    </Pressable>
  )
})
