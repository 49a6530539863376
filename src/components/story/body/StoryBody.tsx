import RenderHTML, { type CSSPropertyNameList, type RenderersProps } from '@native-html/render'
import { memo, useMemo } from 'react'
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import type { DFPDisplayAdProps, IabTags } from '@/components/ads'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { selectBaseSiteUrl } from '@/config'
import type { TargetingInfo } from '@/data/ads'
import { openLink, SCREENS } from '@/navigation'
import { Events4, getAnalytics4 } from '@/services/analytics'
import type { EmbedSettings } from '../embeds'
import { arrangeStory } from './arrangeStory'
import { storyElements } from './elements'
import type { BodyInsertions } from './insertAdsAndCta'
import { renderers } from './renderers'
import { tagStylesGenerator, type StoryBodyTheme } from './StoryBody.styles'
import { StoryBodyContext } from './StoryBodyContext'
import { StoryBodyLoading } from './StoryBodyLoading'

export type StoryBodyProps = BodyInsertions &
  Omit<EmbedSettings, 'width'> & {
    storyUuid?: string
    html?: string
    dateLine?: string
    /** True until the story and the data for its ads have loaded. */
    loading: boolean
    /** Ad unit of the story's section. */
    adUnit: string
    adTargetingInfo: TargetingInfo
    advertisementStrings: DFPDisplayAdProps['strings']
    iabTags?: IabTags
    smartQuoteLeftUrl: string
    commentsCtaIcon: string
    /** False when the conversation is closed, for example because the story is old. */
    commentingActive: boolean
    openConversationView: () => void
    /** Id of the station, for analytics. */
    station: string
    style: ViewStyle
    theme: StoryBodyTheme
  }

/**
 * Inline styles of the story's HTML that the app applies. Authors also paste colours and sizes from other web pages,
 * which don't fit the app.
 */
const allowedStyles: CSSPropertyNameList = ['fontStyle', 'fontWeight', 'textAlign', 'textDecorationLine']

function openStoryLink(url: string, station: string) {
  // Ignore links to an anchor in the story. Resolved against the station's website, they would open its home page.
  if (url.startsWith('#')) return
  openLink(url)
  void getAnalytics4().logEvent(
    Events4.InContentClick,
    { station, screen: url, screen_type: SCREENS.STORY },
    { click_url: url },
  )
}

/** Text of a story with its embeds, ads between the blocks, and a button that opens the comments. */
export const StoryBody = memo(function StoryBody(props: StoryBodyProps) {
  const { html = '', dateLine = '', loading, station, style, theme } = props
  const { adOffset, adInterval, allowAdUnitAtEnd, ffEnableUserComment } = props
  const { isTablet } = useDeviceInfo()
  const { width, fontScale } = useWindowDimensions()

  const source = useMemo(() => ({ html, baseUrl: selectBaseSiteUrl() }), [html])
  const visitors = useMemo(
    () => arrangeStory({ adOffset, adInterval, allowAdUnitAtEnd, ffEnableUserComment }, dateLine),
    [adOffset, adInterval, allowAdUnitAtEnd, ffEnableUserComment, dateLine],
  )
  const tagsStyles = useMemo(() => tagStylesGenerator(theme, isTablet), [theme, isTablet])
  const baseStyle = useMemo(
    () => ({ color: theme.textColor, fontSize: isTablet ? 20 : 16 }),
    [theme, isTablet],
  )
  const renderersProps = useMemo(
    (): Partial<RenderersProps> => ({
      a: { onPress: (_event, _completed, { href = '' }) => openStoryLink(href.trim(), station) },
    }),
    [station],
  )

  if (loading) return <StoryBodyLoading theme={theme.loaders} testID="story-body-loading" />
  return (
    <View style={style} testID="story-body">
      <StoryBodyContext value={props}>
        <RenderHTML
          // Remounts the text when the system's font size changes, to lay it out again.
          key={`story-body-rich-text-${fontScale}`}
          source={source}
          contentWidth={width - 2 * Number(StyleSheet.flatten(style).paddingHorizontal ?? 0)}
          customHTMLElementModels={storyElements}
          domVisitors={visitors}
          renderers={renderers}
          renderersProps={renderersProps}
          tagsStyles={tagsStyles}
          baseStyle={baseStyle}
          allowedStyles={allowedStyles}
        />
      </StoryBodyContext>
    </View>
  )
})
