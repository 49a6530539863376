/*
 * Builds sample stories, an ad and alerts for the gallery. `story` fills in a complete teaser, and
 * `Feed` draws a list of them through the `renderItem` of the app's feed, so the examples take the
 * same path as real cards. `Skeleton`, `Ad` and `Alerts` select their strings or themes from the
 * store and therefore have to be rendered where it is available.
 */
import { View } from 'react-native'
import { AdCard } from '@/components/cards/AdCard'
import { AlertCard } from '@/components/cards/AlertCard'
import { renderItem } from '@/components/feed/FeedListItem'
import { LoadingScreen } from '@/components/feed/LoadingScreen'
import { useFeedItemSettings } from '@/components/feed/useFeedItemSettings'
import { selectStationLogoPlaceholderLargeUrl, selectStationLogoPlaceholderSmallUrl } from '@/config'
import { CardSize, TeaserType, type FeedItem, type Teaser } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import { selectAdStrings, selectAlertCarouselStrings } from '@/data/strings'
import { selectAdTheme, selectTeaserNewsFeedThemeConfig } from '@/data/theme'
import type { Example } from '../Example'

/**
 * In milliseconds, to be subtracted from `Date.now()`.
 */
const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

/**
 * Keeps rising for as long as the page lives. The examples call `story` while rendering, so the
 * same story gets a new id at the next render.
 */
let stories = 0

/**
 * Fields in `more` replace the defaults because they are spread last. By default a story was
 * published 42 minutes ago. That age is counted from the moment of rendering, so it reads the same
 * on any day.
 */
function story(title: string, more: Partial<Teaser> = {}): Teaser {
  const id = `story-${stories++}`
  return {
    teaserType: TeaserType.Teaser,
    uuid: id,
    storyUuid: id,
    url: `/news/${id}`,
    title,
    summary: '',
    publishedDate: Date.now() - 42 * MINUTE,
    updatedDate: Date.now(),
    publishedDateISO8601: '',
    updatedDateISO8601: '',
    sponsored: false,
    teaserStatus: null,
    videoUrl: null,
    hasGallery: false,
    categories: null,
    image: `${id}-harbor.jpg`,
    largeTeaserImage: `${id}-harbor.jpg`,
    useNewRendering: true,
    sectionTitle: 'Local',
    ...more,
  }
}

/**
 * Sets both image fields. If only one were given, the other would keep its default name, such as
 * `story-0-harbor.jpg`, which changes with the counter.
 */
const picture = (scene: string) => ({ image: `${scene}.jpg`, largeTeaserImage: `${scene}.jpg` })
/**
 * Stories that do not spread this leave `cardSize` unset, as in the example with small cards.
 */
const large = { cardSize: CardSize.LARGE }
/**
 * Much longer than one line, to show how a small and a large card cope with such a title.
 */
const LONG =
  'County commissioners delay vote on the waterfront rezoning plan for a third time after residents pack the hall and ask for a full study of traffic, noise and flooding along the entire bayfront'

/** Renders items in the same way as the list of a section. */
function Feed({ items, title = 'Local' }: { items: FeedItem[]; title?: string }) {
  // `renderItem` takes the settings first and returns the function that draws an item, so the hook
  // runs once per render of `Feed` and not inside the loop.
  const render = renderItem(useFeedItemSettings({ feedTitle: title, screen: 'Newsfeed', adUnit: '' }))
  // The index serves as the key because ids from `story` differ at each render; as keys they would
  // remount every card.
  return items.map((item, index) => <View key={index}>{render({ item, index })}</View>)
}

function Skeleton() {
  return <LoadingScreen testID="skeleton" theme={useAppSelector(selectTeaserNewsFeedThemeConfig)} />
}

/**
 * A plain box of 300 by 250 fills the place of the banner, so the frame can be seen without
 * loading an ad.
 */
function Ad() {
  return (
    <AdCard strings={useAppSelector(selectAdStrings)} theme={useAppSelector(selectAdTheme)}>
      <View className="h-[250px] w-[300px] bg-border" />
    </AdCard>
  )
}

/**
 * Repeats one alert `count` times and numbers the titles from 1, so that the slides can be told
 * apart. The swipe test expects three dots for the `count` of 3 used below.
 */
function Alerts({ count }: { count: number }) {
  const alert = {
    reason: 'Weather',
    image: { uri: 'https://media.example.com/resources/images/storm.jpg', width: 16, height: 9 },
    title: 'Wind warning for the bay',
    text: 'Gusts up to 60 miles an hour until midnight.',
    buttonText: 'See more',
    // Both actions do nothing, so the alerts stay in place whatever is pressed.
    dismiss: () => {},
    onPressButton: () => {},
  }
  return (
    <AlertCard
      strings={useAppSelector(selectAlertCarouselStrings)}
      content={Array.from({ length: count }, (_, index) => ({
        ...alert,
        title: `${alert.title} ${index + 1}`,
      }))}
    />
  )
}

export const examples: Example[] = [
  {
    name: 'small cards',
    // The ages run from 8 seconds through the default 42 minutes and 5 hours to 45 and 400 days,
    // which covers very different scales of a relative date. The last three stories lack a title,
    // use the placeholder of the station, or have no picture.
    render: () => (
      <Feed
        items={[
          story('Ferry crews return to work after a weekend of talks', picture('ferry')),
          story('Bridge closes tonight', {
            ...picture('bridge'),
            teaserStatus: ['New'],
            videoUrl: 'film',
            publishedDate: Date.now() - 8_000,
          }),
          story('Ten pictures from the lantern parade', {
            ...picture('concert'),
            teaserStatus: ['Updated'],
            hasGallery: true,
            publishedDate: Date.now() - 5 * 60 * MINUTE,
          }),
          story('Hockey team wins the cup', {
            ...picture('hockey'),
            videoUrl: 'film',
            hasGallery: true,
            publishedDate: Date.now() - 400 * DAY,
          }),
          story(LONG, { ...picture('courthouse'), publishedDate: Date.now() - 45 * DAY }),
          story('Five ways to keep your heating bill low this winter', {
            ...picture('houses'),
            sponsored: true,
          }),
          story('', picture('lighthouse')),
          story('A picture that the station stands in for', {
            image: selectStationLogoPlaceholderSmallUrl(),
          }),
          story('A story without any picture', { image: '', largeTeaserImage: '' }),
        ]}
      />
    ),
  },
  {
    name: 'large cards',
    // Repeats the situations of the small cards. The last two stories override only
    // `largeTeaserImage`, so their `image` keeps the default name.
    render: () => (
      <Feed
        items={[
          story('Ferry crews return to work after a weekend of talks', { ...large, ...picture('ferry') }),
          story('Snow closes the mountain pass', {
            ...large,
            ...picture('mountains'),
            teaserStatus: ['New'],
            videoUrl: 'film',
            hasGallery: true,
          }),
          story(LONG, { ...large, ...picture('courthouse') }),
          story('Five ways to keep your heating bill low', {
            ...large,
            ...picture('houses'),
            sponsored: true,
          }),
          story('', { ...large, ...picture('lighthouse') }),
          story('A picture that the station stands in for', {
            ...large,
            largeTeaserImage: selectStationLogoPlaceholderLargeUrl(),
          }),
          story('A story without any picture', { ...large, largeTeaserImage: '' }),
        ]}
      />
    ),
  },
  {
    name: 'top stories',
    // The first two stories belong to a section with the same title as the feed, the last two to
    // another one. Each pair has a large and a small card, so both sizes appear in both
    // situations.
    render: () => (
      <Feed
        title="Top Stories"
        items={[
          story('Storm takes down power lines across the county', {
            ...large,
            ...picture('storm'),
            sectionTitle: 'Top Stories',
          }),
          story('Schools open two hours late', { ...picture('classroom'), sectionTitle: 'Top Stories' }),
          story('New market hall opens on the pier', {
            ...large,
            ...picture('market'),
            sectionTitle: 'LOCAL NEWS',
          }),
          story('Library extends its hours', { ...picture('books'), sectionTitle: 'LOCAL NEWS' }),
        ]}
      />
    ),
  },
  {
    name: 'feed skeleton',
    // A test compares the heights of the two blocks. The stories must therefore match the skeleton
    // in number and size: one large card, then three small ones. One more story here would break
    // the expected difference of 31 points.
    render: () => (
      <>
        <Skeleton />
        <View testID="stories">
          <Feed
            items={[
              story('Ferry crews return to work', { ...large, ...picture('ferry') }),
              story('Bridge closes tonight', picture('bridge')),
              story('Hockey team wins the cup', picture('hockey')),
              story('Market hall opens on the pier', picture('market')),
            ]}
          />
        </View>
      </>
    ),
  },
  { name: 'ad card', render: () => <Ad /> },
  { name: 'alert card', render: () => <Alerts count={3} /> },
]
