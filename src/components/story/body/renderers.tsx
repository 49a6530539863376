/*
 * Draws the story elements that need their own components, such as embeds, ads and quotations. The
 * record at the end maps tag names to these components, and the HTML renderer picks one by the
 * name of each node. A node carries only what differs between elements, such as an embed's
 * attributes or an ad's position, while data shared by the whole story comes from `useStoryBody`.
 * The tags for ads and the comments button are not expected from the content service:
 * `insertAdsAndCta` adds them earlier.
 */
import type { CustomBlockRenderer, CustomTagRendererRecord } from '@native-html/render'
import { useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import { ConnectedViewportAwareBanner } from '@/components/ads'
import { useHasComeNear } from '@/components/kit/inView'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { AdSize, useViewAdUnit } from '@/data/ads'
import { renderEmbed } from '../embeds'
import { Body } from './Body'
import { CommentsCTA } from './CommentsCTA'
import { AD_UNIT, COMMENTS_CTA, EMBED } from './elements'
import { List } from './List'
import { InlineImage } from './InlineImage'
import { componentStylesGenerator, SVG_HEIGHT, SVG_WIDTH } from './StoryBody.styles'
import { useStoryBody } from './StoryBodyContext'
import { Table, TableCell } from './Table'

/**
 * Renders an embed only once its place has come near and its width is known. The outer view is
 * rendered from the start, even while empty, because both facts are taken from it.
 */
const Embed: CustomBlockRenderer = ({ tnode }) => {
  const settings = useStoryBody()
  // Stays 0 until the first layout, which holds the embed back. The measured width is spread after
  // the settings, so it wins over a width in them.
  const [width, setWidth] = useState(0)
  const place = useRef<View>(null)
  const hasComeNear = useHasComeNear(place)
  return (
    <View
      ref={place}
      style={{ minHeight: 1 }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {hasComeNear && width > 0 && renderEmbed(tnode.attributes, { ...settings, width })}
    </View>
  )
}

/**
 * The node's `pos` was set when the ad was inserted and counts from 1, so the first ad has the
 * test id `story-ad-1`.
 */
const AdUnit: CustomBlockRenderer = ({ tnode }) => {
  const { adUnit, adTargetingInfo, advertisementStrings, iabTags, theme } = useStoryBody()
  const { pos } = tnode.attributes
  // Keeps the same object until the targeting or position changes. Otherwise the banner would
  // receive a new object on each render.
  const targetingInfo = useMemo(() => ({ ...adTargetingInfo, pos }), [adTargetingInfo, pos])
  return (
    <View style={{ alignItems: 'center', backgroundColor: theme.ad.backgroundColor }}>
      <ConnectedViewportAwareBanner
        adUnit={useViewAdUnit(adUnit, 'story')}
        targetingInfo={targetingInfo}
        strings={advertisementStrings}
        adSize={AdSize.FLEX}
        iabTags={iabTags}
        isStoryAd
        textBottomMargin={false}
        showBorderBottom={false}
        testID={`story-ad-${pos}`}
      />
    </View>
  )
}

/**
 * Adds the quotation mark and leaves the text to the default renderer, which gets all the other
 * props. Quotations without text do not get here, as `arrangeStory` removes them.
 */
const Blockquote: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { smartQuoteLeftUrl, theme } = useStoryBody()
  const { isTablet } = useDeviceInfo()
  const styles = useMemo(() => componentStylesGenerator(isTablet), [isTablet])
  return (
    <View style={styles.blockquoteContainer}>
      <View style={styles.smartQuoteLeft}>
        <CacheableSvgImage
          url={smartQuoteLeftUrl}
          style={{ width: SVG_WIDTH, height: SVG_HEIGHT, color: theme.blockquote.color }}
        />
      </View>
      <TDefaultRenderer {...props} />
    </View>
  )
}

/**
 * Ignores the node, which was created without attributes, and takes everything from the story's
 * context.
 */
const Cta: CustomBlockRenderer = () => {
  const { storyUuid, theme, commentsCtaIcon, commentingActive, openConversationView } = useStoryBody()
  return (
    <CommentsCTA
      storyUuid={storyUuid}
      theme={theme.commentsCta}
      icon={commentsCtaIcon}
      commentingActive={commentingActive}
      openConversationView={openConversationView}
    />
  )
}

/** Renderers for the elements that need more than a text style. */
export const renderers: CustomTagRendererRecord = {
  [EMBED]: Embed,
  [AD_UNIT]: AdUnit,
  [COMMENTS_CTA]: Cta,
  body: Body,
  blockquote: Blockquote,
  ul: List,
  ol: List,
  table: Table,
  td: TableCell,
  th: TableCell,
  img: InlineImage,
}
