/*
 * Loads the story named by the route and shows it with its narration drawer, notification card,
 * recommendations and shorts. The loaded story goes to the reports and then through the ads hook,
 * whose result feeds the visible parts. The same content is placed either in a pager with shorts
 * or in a plain scroll view, which can end with a strip of shorts. The drawer size and the card's
 * height are kept here because they decide how much space the content leaves free at the bottom.
 */
import { useCallback, useMemo, useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AdsOnHold } from '@/components/ads'
import { ScreenWithAlertsDrawer } from '@/components/alerts'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { InViewScrollView } from '@/components/kit/inView'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { NotificationsOptInCard, OptInCardOffset } from '@/components/notifications'
import { openOwnPage, TaboolaWall } from '@/components/recommendations'
import { StoryWithShorts } from '@/components/shorts'
import { useDrawerHeights, type DrawerSize } from '@/components/story/readAloud'
import { selectPublisherBaseUrl, selectShouldShowTaboolaTeasers } from '@/config'
import { useAdTagGenerator, useAdUnit, useStoryWithAds } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { getShortsSection } from '@/data/shorts'
import { selectStoryScreenThemeConfig, useDarkmode } from '@/data/theme'
import { selectFullscreenState } from '@/data/video'
import { ensureFullUrl } from '@/lib/links'
import { useAppRoute, type SCREENS, type StoryParams } from '@/navigation'
import { canWriteComments, determineCommentingActive } from './comments/commentAccess'
import { useCommentSignIn } from './comments/useCommentSignIn'
import { GoneStory } from './GoneStory'
import { ShortsStrip } from './ShortsStrip'
import { StoryHead } from './StoryHead'
import { StoryNarration } from './StoryNarration'
import { generateStoryScreenStyles } from './StoryScreen.styles'
import { StoryText } from './StoryText'
import { useConversation } from './useConversation'
import { useShortsBelow } from './useShortsBelow'
import { useStory } from './useStory'
import { useStoryReports } from './useStoryReports'

/**
 * Holds the state of a single story. It relies on being mounted anew for another `uuid`, since the
 * drawer size is not reset here when the params change.
 */
function StoryOfRoute({ params }: { params: StoryParams }) {
  const { story: storedStory, isReloading, hasFailed, isGone, retry } = useStory(params)
  useStoryReports(storedStory, params)
  // `storedStory` is what was loaded, and `story` is the version prepared for ads. `isLatest` is
  // used below to hold the ads back while the two are out of step.
  const { story, isLatest } = useStoryWithAds(storedStory)
  const openConversationView = useConversation(story)
  useCommentSignIn(openConversationView)

  const listSection = params.sectionConfig?.section ?? ''
  // `||` also replaces an empty section with the root path, which `??` would not do.
  const adUnit = useAdUnit({ path: story?.section || '/' })
  const { generateAdTag, hasFetchedAdTrackingInfo } = useAdTagGenerator(story, adUnit)
  /** Size of the drawer that reads the story aloud. Undefined while the drawer is closed. */
  const [drawerSize, setDrawerSize] = useState<DrawerSize>()
  // Derived from the size, so the two cannot disagree. The check below sets state during
  // rendering, which React permits for a component's own state. It does not loop, because the next
  // pass sees `isListening` as false.
  const isListening = drawerSize !== undefined
  // If the story fails to load, close the drawer. Otherwise, the app would start to read aloud when a retry succeeds.
  if (hasFailed && isListening) setDrawerSize(undefined)
  const drawerHeights = useDrawerHeights()
  // Uses the small height even when the drawer is expanded, so the story's padding does not change
  // while the reader resizes the drawer.
  const narrationHeight = isListening ? drawerHeights.heights.small : 0
  const stopListening = useCallback(() => setDrawerSize(undefined), [])
  // A drawer that has just been closed can still report its size. Ignore this size, because it would open the drawer
  // again.
  const handleDrawerSize = useCallback((size: DrawerSize) => setDrawerSize((last) => last && size), [])
  // Fullscreen video stops the scrolling, hides the recommendations and removes the margin above
  // the hero.
  const isFullscreen = useAppSelector(selectFullscreenState)
  const theme = useAppSelector(selectStoryScreenThemeConfig)
  const darkMode = useDarkmode()
  const { isTablet } = useDeviceInfo()
  const [invitationHeight, setInvitationHeight] = useState(0)
  // The card reports its own height through `onHeight`. With an inset of 34, a card of 100 and a
  // small drawer of 80, `coveredEnd` is 134 and `covered` is 214. The scroll content then gets a
  // bottom padding of 24 + 214 = 238.
  const coveredEnd = useSafeAreaInsets().bottom + invitationHeight
  const styles = useMemo(
    () => generateStoryScreenStyles({ covered: coveredEnd + narrationHeight, theme, isTablet }),
    [coveredEnd, narrationHeight, theme, isTablet],
  )
  const shortsBelow = useShortsBelow()
  const shortsSection = getShortsSection(listSection, story?.section)
  const siteUrl = useAppSelector(selectPublisherBaseUrl)
  // Requires `params.url`, which is what justifies the `params.url!` further down.
  const hasWall = useAppSelector(() => selectShouldShowTaboolaTeasers()) && Boolean(params.url)

  // This early return must stay below the hooks, because React needs the same hooks on each
  // render. It also takes the drawer and the notification card off the screen.
  if (hasFailed)
    return (
      <View style={styles.root}>
        {isGone ? (
          <GoneStory uuid={params.uuid} retry={retry} />
        ) : (
          <ConnectedErrorScreen retryFunction={retry} testID="error-screen" />
        )}
      </View>
    )

  // This stays false during a reload, so that the stored story remains visible.
  const loading = !story || !hasFetchedAdTrackingInfo
  // Props that the head and the text have in common. A story without a publication date counts as
  // open for comments, provided that `canWriteComments()` is true. Otherwise, the date decides.
  const shared = {
    story,
    loading,
    adUnit,
    generateAdTag,
    commentingActive:
      canWriteComments() && (!story?.publishedDateTime || determineCommentingActive(story.publishedDateTime)),
    openConversationView,
    styles,
  }
  // Built once and used in whichever layout is chosen below. Ads are on hold during a reload and
  // while the story with ads lags behind the loaded one.
  const content = (
    <AdsOnHold value={isReloading || !isLatest}>
      <StoryHead
        {...shared}
        listSection={listSection}
        isFullscreen={isFullscreen}
        isListening={isListening}
        onListen={() => setDrawerSize('small')}
      />
      <StoryText {...shared} />
      {hasWall && !loading && (
        <TaboolaWall
          storyUrl={ensureFullUrl(params.url!, siteUrl)}
          darkMode={darkMode}
          style={[styles.taboolaWall, isFullscreen && styles.hidden]}
          onClick={openOwnPage}
        />
      )}
    </AdsOnHold>
  )
  // The pager appears only after loading, so a story with shorts as pages starts in the plain
  // scroll view. The switch changes the parent component, and React therefore mounts the content
  // anew, losing local state inside it. The notification card is raised by the drawer's actual
  // size, not by the small height used for the padding.
  return (
    <View style={styles.root}>
      {shortsBelow === 'pages' && !loading ? (
        <View style={styles.uncovered}>
          <StoryWithShorts
            uuid={params.uuid}
            sectionPath={shortsSection}
            scrollEnabled={!isFullscreen}
            testID="story-scroll-view"
          >
            {content}
          </StoryWithShorts>
        </View>
      ) : (
        <InViewScrollView
          scrollEnabled={!loading && !isFullscreen}
          testID="story-scroll-view"
          style={styles.scrollArea}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          nestedScrollEnabled
          overScrollMode="never"
        >
          {content}
          {shortsBelow === 'strip' && !loading && <ShortsStrip sectionPath={shortsSection} />}
        </InViewScrollView>
      )}
      <NotificationsOptInCard
        offset={OptInCardOffset.DEFAULT + (drawerSize ? drawerHeights.heights[drawerSize] : 0)}
        onHeight={setInvitationHeight}
      />
      {drawerSize && story && (
        <StoryNarration
          {...drawerHeights}
          story={story}
          listSection={listSection}
          drawerSize={drawerSize}
          setDrawerSize={handleDrawerSize}
          onClose={stopListening}
        />
      )}
    </View>
  )
}

/** Shows one story. When the route changes to another story, the `key` resets the whole screen. */
export function StoryScreen() {
  // The `uuid` serves as the key, so a change in other params, such as the URL, keeps the mounted
  // screen and its state.
  const { params } = useAppRoute<typeof SCREENS.STORY>()
  const story = <StoryOfRoute key={params.uuid} params={params} />
  // A story inside a tab needs no alerts drawer of its own, because the tab already shows one.
  return params.isShortsStack ? story : <ScreenWithAlertsDrawer>{story}</ScreenWithAlertsDrawer>
}
