/*
 * Renders single feed items through the real settings and press hooks, and checks what they show,
 * where a tap leads and what is logged. `show` mounts an item with the app's store, and
 * `serveOnly` sets the flags. Mocks record the navigation, while `simulator` collects analytics
 * events and ads, and sends app state changes. Recorded calls, flags and lists are reset before
 * each test.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { ld, selectBaseSiteUrl } from '@/config'
import { CardSize, TeaserType, type FeedItem, type Teaser } from '@/data/feeds'
import { store } from '@/data/store'
import { connectDeepLinks } from '@/navigation'
import { navigate, push } from '@/navigation/navigationRef'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { simulator } from '@/platform/simulator.web'
import { useFeedItemSettings } from '../useFeedItemSettings'
import { useOpenTeaser } from '../useOpenTeaser'
import { renderItem, type FeedListItemSettings } from '.'

// Jest moves the mocks above the imports, so the cards already load the fake flags. The factory
// therefore has to load the module itself.
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))
jest.mock('@/navigation/navigationRef', () => ({
  ...jest.requireActual('@/navigation/navigationRef'),
  navigate: jest.fn(),
  push: jest.fn(),
}))

const site = selectBaseSiteUrl()
const openedLinks = jest.fn()
// Connected once for all tests. The wrapper passes on only the link, so the recorded calls contain
// nothing else.
connectDeepLinks(async (link) => openedLinks(link))

const HOUR = 60 * 60 * 1000
/**
 * The age is half an hour away from the next full hour, so a slow run still shows "3h". The two
 * image names differ, to reveal which one a card picks.
 */
const story = {
  teaserType: TeaserType.Teaser,
  storyUuid: 'story-1',
  url: '/news/local/bridge',
  title: 'Bridge closes',
  sectionTitle: 'Top Stories',
  publishedDate: Date.now() - 3.5 * HOUR,
  updatedDate: 5,
  image: 'bridge.jpg',
  largeTeaserImage: 'wide.jpg',
} as Teaser

const sectionConfig = { section: '/local', path: '/news/local', title: 'Local' }

/**
 * A component, because the hooks need one. The test's settings come last and override the
 * defaults. The index 4 reappears in the test IDs as `pos_4`.
 */
function List({ item, ...settings }: { item: FeedItem } & Partial<FeedListItemSettings>) {
  const onPress = useOpenTeaser(sectionConfig)
  const shared = useFeedItemSettings({ feedTitle: 'Local', screen: 'Newsfeed', onPress, adUnit: '' })
  return renderItem({ ...shared, station: 'KPAL', media2Url: 'https://media.example', ...settings })({
    item,
    index: 4,
  })
}

const show = (item: FeedItem, settings?: Partial<FeedListItemSettings>) =>
  render(<List item={item} {...settings} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })

const age = () => screen.queryByTestId('infobar-timeSincePublish-text')?.textContent

beforeEach(() => {
  // Clears the calls of the `ld.track` spy too, which stays in place after its test.
  jest.clearAllMocks()
  serveOnly()
  simulator.lists = { analytics: [] }
})

describe('a pressed story', () => {
  const press = (teaser: Partial<Teaser>, settings?: Partial<FeedListItemSettings>) => {
    show({ ...story, ...teaser }, settings)
    fireEvent.click(screen.getByRole('link', { name: /Bridge closes$/ }))
  }

  it('opens the story screen', () => {
    press({})
    expect(navigate).toHaveBeenCalledWith('Story', { uuid: 'story-1', sectionConfig, url: story.url })
  })

  // The address takes priority over the story's ID, which is still set here. Upper and lower case
  // make no difference, and only a relative address gets the site in front.
  it.each([
    ['/news/MONEY/rates', `${site}/news/MONEY/rates`],
    ['https://other.example/money/rates', 'https://other.example/money/rates'],
  ])('opens the page %s about money in the web view', (url, uri) => {
    press({ url })
    expect(navigate).toHaveBeenCalledWith('WebView', { uri, station: 'KPAL' })
  })

  // An ID or address of only spaces counts as missing. With neither, a press opens nothing.
  it.each([
    ['/watch', [[`${site}/watch`]]],
    ['https://other.example/a', [['https://other.example/a']]],
    [' ', []],
  ])('opens the link "%s" if there is no story', (url, links) => {
    press({ storyUuid: ' ', url })
    expect(openedLinks.mock.calls).toEqual(links)
    expect(navigate).not.toHaveBeenCalled()
  })

  it.each([
    [false, {}],
    [true, { content_type: 'classic', click_section: 'home_feed', content_exp_var_current: 'Classic' }],
  ])('is logged (story shorts available: %s)', async (ffEnableShortsToggle, more) => {
    serveOnly({ ffEnableShortsToggle })
    press({})
    await waitFor(() => expect(simulator.lists.analytics).toHaveLength(1))
    const { event, params } = simulator.lists.analytics![0] as { event: string; params: object }
    expect(event).toBe('article_click')
    expect(params).toMatchObject({
      station: 'KPAL',
      screen: story.url,
      screen_type: 'Newsfeed',
      click_text: 'Bridge closes',
      click_url: story.url,
      ...more,
    })
    // `toMatchObject` ignores additional keys, so the absence of `click_section` needs its own
    // check.
    expect('click_section' in params).toBe(ffEnableShortsToggle)
  })

  // The event needs the list Top Stories, the group Top Stories and an active experiment. Each row
  // after the first breaks one of these conditions.
  it.each([
    ['Top Stories', 'Top Stories', true, 1],
    ['Top Stories', 'Top Stories', false, 0],
    ['Top Stories', 'LOCAL NEWS', true, 0],
    ['Local', 'Top Stories', true, 0],
  ])(
    'in the list %s, group %s, experiment active: %s, sends this number of experiment events: %s',
    (feedTitle, sectionTitle, isActive, count) => {
      const track = jest.spyOn(ld, 'track')
      serveOnly({ ffTopStoriesTimestampExperimentActive: isActive, ffTopStoriesTimestampExperiment: true })
      press({ sectionTitle }, { feedTitle })
      // Compares only the first two arguments of each call. A count of 0 expects an empty list, so
      // an unwanted event fails the test.
      expect(track.mock.calls.map(([name, data]) => [name, data])).toEqual(
        Array(count).fill([
          'top_stories_timestamp_experiment_teaser_click',
          { layout: 'small_teaser', timestamp_visible: true },
        ]),
      )
    },
  )
})

// In the list Local, the age appears even with both flags off. In Top Stories, it needs both flags
// and the group Top Stories.
it.each([
  ['Local', 'LOCAL NEWS', false, false, '3h'],
  ['Top Stories', 'Top Stories', true, true, '3h'],
  ['Top Stories', 'Top Stories', true, false, undefined],
  ['Top Stories', 'Top Stories', false, true, undefined],
  ['Top Stories', 'LOCAL NEWS', true, true, undefined],
])(
  'in the list %s, group %s, experiment active: %s, age enabled: %s, a story shows the age %p',
  (feedTitle, sectionTitle, ...rest) => {
    const [isActive, isVisible, shown] = rest
    serveOnly({ ffTopStoriesTimestampExperimentActive: isActive, ffTopStoriesTimestampExperiment: isVisible })
    show({ ...story, sectionTitle }, { feedTitle })
    expect(age()).toBe(shown)
  },
)

it.each([
  [{ sponsored: true }, 'Sponsored'],
  [{ teaserStatus: ['Updated'] }, 'Updated'],
])('a story with %j has the label "%s"', (teaser, label) => {
  show({ ...story, ...teaser })
  expect(screen.queryByText(label)).not.toBeNull()
})

it('updates the age when the reader returns to the app, and every minute', () => {
  jest.useFakeTimers({ now: story.publishedDate + 3 * HOUR, doNotFake: ['performance'] })
  const { unmount } = show(story)
  // Moving the clock fires no timer, so the new age has to come from the app state events: 30
  // hours make "1d".
  jest.setSystemTime(story.publishedDate + 30 * HOUR)
  act(() => simulator.send('appState', 'background'))
  act(() => simulator.send('appState', 'active'))
  expect(age()).toBe('1d')
  jest.setSystemTime(story.publishedDate + 48 * HOUR)
  // No app event is sent this time, so the minute timer has to update the age: 48 hours and one
  // minute make "2d".
  act(() => jest.advanceTimersByTime(60_000))
  expect(age()).toBe('2d')
  unmount()
  // The last card to unmount has to stop the shared timer.
  expect(jest.getTimerCount()).toBe(0)
  jest.useRealTimers()
})

// A small card uses `image`, or the large image if that is empty. A large card uses
// `largeTeaserImage`. A full URL skips the image service.
it.each([
  [{}, /^https:\/\/media\.example\/1x1\/.*\bbridge\.jpg$/],
  [{ image: '' }, /^https:\/\/media\.example\/1x1\/.*\bwide\.jpg$/],
  [{ useNewRendering: true }, /^https:\/\/media\.example\/1x1\/full\/.*\bbridge\.jpg$/],
  [{ image: 'https://a.example/b.png' }, /^https:\/\/a\.example\/b\.png$/],
  [{ cardSize: CardSize.LARGE }, /^https:\/\/media\.example\/36x25\/.*\bwide\.jpg$/],
  [
    { cardSize: CardSize.LARGE, useNewRendering: true },
    /^https:\/\/media\.example\/36x25\/full\/.*\bwide\.jpg$/,
  ],
])('a story with %j shows an image whose URL matches %s', (teaser, address) => {
  const { container } = show({ ...story, ...teaser })
  expect(container.querySelector('img')!.src).toMatch(address)
})

// In the list Top Stories, a large card gets a heading if its group has another name. Suppressing
// large cards removes the heading and changes the size in the test ID.
it.each([
  ['Top Stories', 'Local News', false, 'LOCAL NEWS', 'Local News_large_teaser_pos_4'],
  ['Top Stories', 'Top Stories', false, undefined, 'Top Stories_large_teaser_pos_4'],
  ['Local', 'Local News', false, undefined, 'Local News_large_teaser_pos_4'],
  ['Top Stories', 'Local News', true, undefined, 'Local News_small_teaser_pos_4'],
])(
  'a large story in the list %s, group %s, small cards only: %s, has the heading %p',
  (feedTitle, sectionTitle, suppressLargeCards, heading, card) => {
    show({ ...story, cardSize: CardSize.LARGE, sectionTitle }, { feedTitle, suppressLargeCards })
    expect(screen.queryByRole('heading')?.textContent).toBe(heading)
    expect(screen.getByTestId(card)).toBeTruthy()
  },
)

// The empty string rules out even an empty wrapper, which could take up space in the list.
it.each([TeaserType.Alert, TeaserType.WeatherWidget, TeaserType.ShortsFeedback, TeaserType.NativeAd])(
  'renders nothing for an item of type %s',
  (teaserType) => {
    expect(show({ teaserType } as FeedItem).container.innerHTML).toBe('')
  },
)

it('loads an ad once, and another ad in a reused cell', async () => {
  // Creates a new object on each call, so two ads with the same `pos` are equal but not identical.
  const ad = (pos: string) =>
    ({ teaserType: TeaserType.DfpAd, targetingInfo: { page: 'section', pos } }) as FeedItem
  const { rerender } = await act(async () => show(ad('0')))
  // A rerender keeps the component mounted, as a reused cell does. The repeated "0" must add no ad
  // and "1" must add one, which makes two in total.
  for (const pos of ['0', '1']) await act(async () => rerender(<List item={ad(pos)} />))
  expect(simulator.lists.ads).toMatchObject(
    ['0', '1'].map((pos) => ({ targeting: { customTargeting: { pos } } })),
  )
})

describe('the custom teaser', () => {
  const config = { imageUri: 'https://a.example/b.png', webUrl: 'https://vote.example/', clickSection: 'top' }
  const open = (flags: object) => {
    act(() => serveOnly({ ffEnableCustomTeaser: true, customTeaserConfig: config, ...flags }))
    return show({ teaserType: TeaserType.Custom }).container
  }

  it('opens its page and logs the tap', async () => {
    open({})
    fireEvent.click(screen.getByRole('link'))
    // The custom teaser opens its page with `push`, whereas the stories above use `navigate`.
    expect(push).toHaveBeenCalledWith('WebView', { uri: config.webUrl, station: 'KPAL' })
    await waitFor(() =>
      expect(simulator.lists.analytics).toMatchObject([
        {
          event: 'custom_teaser_click',
          params: { screen: config.webUrl, click_section: 'top', link_type: 'custom_teaser' },
        },
      ]),
    )
  })

  it('takes no space if it is disabled, has no page, or its image fails to load', () => {
    expect(open({ ffEnableCustomTeaser: false }).innerHTML).toBe('')
    expect(open({ customTeaserConfig: { ...config, webUrl: '' } }).innerHTML).toBe('')
    const shown = open({})
    // Sends the failure by hand, so the test doesn't depend on a real download.
    fireEvent.error(shown.querySelector('img')!)
    expect(shown.innerHTML).toBe('')
  })
})
