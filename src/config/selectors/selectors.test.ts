/*
 * Tests the selectors through their common index, with a fake in place of the flag service. A test
 * serves flags with `serveOnly`, changes the build's settings in place if it needs to, and then
 * compares what the selectors return. Flags are served anew before each test, and the build's
 * settings are restored after it. Individual cases come first. The last two tests run over the
 * exported selectors themselves, so a new selector without parameters is covered as soon as it is
 * exported.
 */
import { serveOnly } from '@/platform/flags/fakeFlags'
import { simulator } from '@/platform/simulator.web'
import { selectExtra } from '../buildConfig'
import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import * as selectors from '.'

// Jest moves this call above the imports, so modules that import the flag platform get the fake
// from the start. `requireActual` gives the same module instance as the import of `serveOnly`, so
// flags served here are the ones that the fake returns.
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const ASSETS = 'https://assets.test/apps'
/**
 * A shallow copy, taken before any test changes the settings. Tests must therefore replace nested
 * objects such as `propertyConfig` as a whole, because a change inside one would also change this
 * copy.
 */
const build = { ...selectExtra() }

beforeEach(() => serveOnly({ assetsBaseUrl: ASSETS }))
afterEach(() => {
  // `Object.assign` can't remove a key, so `quorvexZoneIds` is first set to undefined. The build's
  // own values come last and win. A test that adds another key which the build lacks has to list
  // it here too.
  Object.assign(selectExtra(), { quorvexZoneIds: undefined }, build)
})

describe('assets', () => {
  test('are in the folder of the flavour, and the alerts image is in the folder of the station id', () => {
    // The flavour is given in upper case to show that its folder is in lower case, while the
    // alerts image keeps the upper case of the station id.
    Object.assign(selectExtra(), { flavor: 'KPAL' })
    expect(selectors.selectStationLogoImageUrl()).toBe(
      `${ASSETS}/flavors/kpal/graphics/station-logo-large.svg`,
    )
    expect(selectors.selectAlertsDefaultImageUrl()).toBe(
      `${ASSETS}/flavors/KPAL/graphics/app_promo_graphic.png`,
    )
    // The path starts with a slash, so joining it to the folder gives two in a row, and
    // `normalize` has to reduce them to one.
    expect(selectors.selectExploreDataUrl({ '@config': { exploreDataPath: '/data/explore.json' } })).toBe(
      `${ASSETS}/flavors/kpal/data/explore.json`,
    )
  })

  test.each([
    ['', 'station-logo-large.svg'],
    ['  ', 'station-logo-large.svg'],
    [' gala.png ', 'gala.png'],
  ])('with the splash image %p, the splash screen shows %p', (stationSplashLogoImageFilename, file) => {
    // The base URL is served again together with the file name, because the expected URL contains
    // it.
    serveOnly({ assetsBaseUrl: ASSETS, stationSplashLogoImageFilename })
    expect(selectors.selectStationSplashLogoImageUrl()).toBe(`${ASSETS}/flavors/kpal/graphics/${file}`)
  })

  // `toBe` compares references here, so an equal but newly built object would fail.
  test('URL groups that components compare by reference stay the same object', () => {
    const tooltip = selectors.selectShortsTooltipIcons()
    const urgent = selectors.selectUrgentAlertsAssets()
    expect(selectors.selectShortsTooltipIcons()).toBe(tooltip)

    // After a change of flags the tooltip icons must be built again, or they would keep pointing
    // to the old host.
    serveOnly({ assetsBaseUrl: 'https://moved.test' })
    expect(selectors.selectShortsTooltipIcons().toggleOnIcon).toBe(
      'https://moved.test/common/graphics/shorts/tooltip_toggle_on.svg',
    )
    // These assets stay the same object even after the base URL has changed, so a flag change must
    // not rebuild them.
    expect(selectors.selectUrgentAlertsAssets()).toBe(urgent)
  })
})

test('features are disabled if the station has no account at the service that they need', () => {
  serveOnly({ ffUserRegistration: true, ffEnableUserComment: true })
  const offered = () => [selectors.selectUserRegistrationFlowFlag(), selectors.selectffEnableUserComment()]
  expect(offered()).toEqual([true, true])
  // Both flags are still served as true, so the change to false comes from the build alone: there
  // is no login domain, and the new `propertyConfig` contains nothing but the id.
  Object.assign(selectExtra(), { auth0Domain: undefined, propertyConfig: { id: 'KPAL' } })
  expect(offered()).toEqual([false, false])
})

describe('the bottom navigation bar', () => {
  test('has icons for each tab, and additional icons for Watch and Me', () => {
    const icons = `${ASSETS}/common/graphics/bottom-navigation`
    const tab = (slug: string) => ({ name: slug, screenID: slug, path: 'a', slug })
    // The mixed case of the slugs tests that Watch and Me are recognized in any case. The served
    // 'old' icon must lose against the URL that is derived from the slug.
    const bottomNavBar = ['news', 'Watch', 'ME'].map((slug) => ({ ...tab(slug), focusedIconUrl: 'old' }))
    serveOnly({ assetsBaseUrl: ASSETS, bottomNavBar })
    const plain = (slug: string) => ({
      ...tab(slug),
      focusedIconUrl: `${icons}/${slug}-focused.svg`,
      unfocusedIconUrl: `${icons}/${slug}-unfocused.svg`,
    })
    expect(selectors.selectBottomNavBarConfig()).toEqual([
      plain('news'),
      {
        ...plain('Watch'),
        liveFocusedUrlDark: `${icons}/Watch-live-dark-focused.svg`,
        liveFocusedUrlLight: `${icons}/Watch-live-light-focused.svg`,
        liveUnfocusedUrlDark: `${icons}/Watch-live-dark-unfocused.svg`,
        liveUnfocusedUrlLight: `${icons}/Watch-live-light-unfocused.svg`,
      },
      {
        ...plain('ME'),
        focusedSignInIconUrl: `${icons}/me-check-focused.svg`,
        unfocusedSignInIconUrl: `${icons}/me-check-unfocused.svg`,
      },
    ])
    // The selector must build new tabs and leave the served ones as they were.
    expect(bottomNavBar[0]?.focusedIconUrl).toBe('old')
  })
})

describe('ads', () => {
  // The root is filled in with the station of the build. The list names the stations whose splash
  // ad unit is in lower case.
  const flags = {
    adZoneRootTemplate: '/1234/<%= propertyID %>/News_App',
    adsDefaultHomeSection: 'Home',
    stationsWithLowercaseSplashAdUnit: ['KPAL', 'KWZQ'],
  }

  // The station argument doesn't change the root: 'WXYZ' still gets /1234/KPAL/News_App, but keeps
  // 'Splash' because it isn't in the list. The list is matched without regard to case, so 'kpal'
  // turns 'SPLASH' into 'splash'. A missing section or '/' becomes 'Home'. A leading slash is
  // dropped, as in '/sports', but a trailing one stays, as in 'Watch/'. An override replaces the
  // root, and its final slash isn't doubled. For KWZQ only the first occurrence in the override
  // becomes KWZQNEWS1.
  test.each([
    ['KPAL', undefined, '/1234/KPAL/News_App/Home'],
    ['KPAL', { section: '/' }, '/1234/KPAL/News_App/Home'],
    ['KPAL', { section: '/sports' }, '/1234/KPAL/News_App/sports'],
    ['KPAL', { section: 'Watch/' }, '/1234/KPAL/News_App/Watch/'],
    ['kpal', { section: 'SPLASH' }, '/1234/KPAL/News_App/splash'],
    ['WXYZ', { section: 'Splash' }, '/1234/KPAL/News_App/Splash'],
    ['KPAL', { section: 'Sports', adUnitRootOverride: '/9/test/' }, '/9/test/Sports'],
    ['KWZQ', { section: 'Splash', adUnitRootOverride: '/9/KWZQ/KWZQ' }, '/9/KWZQNEWS1/KWZQ/splash'],
  ])('the ad unit of %s with %p is %s', (station, options, adUnit) => {
    serveOnly(flags)
    expect(selectors.selectAdUnit(station, options)).toBe(adUnit)
  })

  test('the zone ids come from the flags or else from the build, and are empty without both', () => {
    // With neither flags nor build settings, each zone is an empty string. The object is kept to
    // show below that the same one is returned each time.
    const noZones = selectors.selectQuorvexZoneIds()
    expect(noZones.verticalVideo).toBe('')
    // A served null counts as not set.
    serveOnly({ quorvexZoneIds: null })
    expect(selectors.selectQuorvexZoneIds()).toBe(noZones)

    const ofBuild = { ...noZones, banner: 'build' }
    Object.assign(selectExtra(), { quorvexZoneIds: ofBuild })
    // The build's object is returned itself and not as a copy, so its reference stays stable.
    expect(selectors.selectQuorvexZoneIds()).toBe(ofBuild)

    // Served ids replace those of the build as a whole. The zones that the flag leaves out aren't
    // filled in from `ofBuild`.
    serveOnly({ quorvexZoneIds: { banner: 'flag' } })
    expect(selectors.selectQuorvexZoneIds()).toEqual({ banner: 'flag' })

    // Only the next read of a flag throws, and later reads work again.
    jest.spyOn(ld, 'get').mockImplementationOnce(() => {
      throw new Error('No flags')
    })
    // After an error the ids are empty, although the build has some at this point. The error is
    // reported and doesn't reach the caller.
    expect(selectors.selectQuorvexZoneIds()).toBe(noZones)
    expect(simulator.lists.errors).toMatchObject([{ category: 'Ad Zone Ids Error', message: 'No flags' }])
  })

  test('blank ids are replaced by those of the station', () => {
    serveOnly({ adsPublishingId: '  ', publisherBaseUrl: ' ' })
    expect(selectors.selectAdsPublishingId()).toBe('KPAL')
    expect(selectors.selectPublisherBaseUrl()).toBe('https://example.com')
    // Trimming only decides whether an id is blank. An id with other characters is returned with
    // its spaces.
    serveOnly({ adsPublishingId: ' X ' })
    expect(selectors.selectAdsPublishingId()).toBe(' X ')
  })

  // Only the exact name 'weather' selects the weather settings, so 'Weather' gets those for
  // stories. One final hyphen is removed: 'stories-' gives 'stories', and 'weather--' gives
  // 'weather-'. The `enabled` column applies to the stories settings, and false there also empties
  // the id for weather. A site of only spaces counts as none.
  test.each([
    ['weather', 'site', true, 'weather-'],
    ['Weather', 'site', true, 'stories'],
    [undefined, 'site', true, 'stories'],
    ['weather', 'site', false, ''],
    [undefined, ' ', true, ''],
  ])(
    'the publisher of recommendations on %p (site %p, enabled: %p) is %p',
    (screen, slug, enabled, publisher) => {
      Object.assign(selectExtra(), { taboolaSiteSlug: slug })
      const { taboolaConfig } = defaultRemoteConfig
      serveOnly({
        taboolaConfig: { ...taboolaConfig, enabled, androidPublisherPrefix: 'stories-' },
        taboolaWeatherScreenConfig: { ...taboolaConfig, androidPublisherPrefix: 'weather--' },
      })
      expect(selectors.selectTaboolaPublisherId(screen)).toBe(publisher)
    },
  )
})

test('a Watch section gets defaults for fields that its own and the common settings lack', () => {
  serveOnly({
    watchDefaultSections: [{ name: 'Live', url: '/', videoType: [1] }],
    watchSectionDefaultConfig: {},
  })
  expect(selectors.selectWatchSections()[0]).toMatchObject({
    pageSize: 18,
    featuredType: 1,
    languageCodeToDisplayName: {},
  })
})

test('Watch sections keep their order and their own settings, without invalid and duplicate sections', () => {
  const section = (name: string) => ({
    name,
    url: '/',
    featuredType: 1,
    videoType: [1],
    languageCodeToDisplayName: {},
  })
  // The default sections come first, so 'Live' with page size 3 stays and the later 'Live' is the
  // duplicate. 'Weather' has no URL. 'News' is dropped because its `videoType` isn't an array and
  // the common settings offer no replacement.
  serveOnly({
    watchDefaultSections: [{ ...section('Live'), pageSize: 3 }, { name: 'Weather' }],
    watchSections: [section('Sports'), { ...section('News'), videoType: 1 }, section('Live')],
    watchSectionDefaultConfig: { pageSize: 18 },
  })
  expect(selectors.selectWatchSections()).toEqual([
    { ...section('Live'), pageSize: 3 },
    { ...section('Sports'), pageSize: 18 },
  ])
})

test('a Watch section gets missing fields from the common settings', () => {
  // Here the common settings do have a `videoType`, so a section with an invalid one can be
  // repaired and isn't dropped.
  const common = { videoType: [3], featuredType: 1, languageCodeToDisplayName: { es: 'Vídeos' }, pageSize: 5 }
  const sports = { name: 'Sports', url: '/sports' }
  // 'Local' keeps its `featuredType` of 0, which must not be mistaken for a missing value. 'News'
  // has null and 'all', which are both replaced by the common values. 'Weather' is still dropped,
  // because the common settings have no URL to give it.
  serveOnly({
    watchDefaultSections: [sports, { ...common, name: 'Local', url: '/local', featuredType: 0, pageSize: 9 }],
    watchSections: [
      { name: 'Weather' },
      { name: 'News', url: '/news', videoType: 'all', featuredType: null },
    ],
    watchSectionDefaultConfig: common,
  })
  expect(selectors.selectWatchSections()).toEqual([
    { ...common, ...sports },
    { ...common, name: 'Local', url: '/local', featuredType: 0, pageSize: 9 },
    { ...common, name: 'News', url: '/news' },
  ])
})

test('the upgrade prompt opens the store, and the served object stays unchanged', () => {
  const action = { text: 'UPDATE', type: 'UPDATE', style: 'button', url: 'https://old.test' }
  const skip = { ...action, type: 'SKIP' }
  // `Object.freeze` affects one level only, so the object, the array and each action are frozen
  // separately. In strict mode a write to any of them throws.
  const upgrade = Object.freeze({
    title: 'Update',
    actions: Object.freeze([skip, action, { ...action }].map((each) => Object.freeze(each))),
  })
  serveOnly({ versioningConfigModals: { upgrade } })
  // Only the first UPDATE action gets the store link. The SKIP action before it and the identical
  // UPDATE action after it keep their URL.
  expect(selectors.selectUpgradeVersioningConfigModal()).toEqual({
    title: 'Update',
    actions: [skip, { ...action, url: build.playStoreLink }, action],
  })
  expect(upgrade.actions[1]?.url).toBe('https://old.test')
})

const { ccpaModalConfig } = defaultRemoteConfig
/**
 * Type and text are `unknown` so that the cases can also build invalid buttons.
 */
const button = (type: unknown, text: unknown = 'Fine') => ({ type, text, style: 'button' })

// Blank text, a numeric type and null make a button unusable, so one SKIP remains of the first
// list. UPDATE alone isn't enough, because the reader needs a button to continue, and so the
// default buttons take its place. The same happens with an empty list, a string or no buttons at
// all.
test.each([
  [[button('SKIP'), button('SKIP', ' '), button(5), null], [button('SKIP')]],
  [[button('UPDATE')], ccpaModalConfig.actions],
  [[], ccpaModalConfig.actions],
  ['none', ccpaModalConfig.actions],
  [undefined, ccpaModalConfig.actions],
])('a privacy prompt that is served with the buttons %j lets the reader continue', (served, actions) => {
  // The served title must survive even where the buttons are replaced.
  serveOnly({ ccpaModalConfig: { title: 'Ads', actions: served } })
  expect(selectors.selectCcpaModalConfig()).toEqual({ title: 'Ads', actions })
})

test('the opt-in card replaces the first placeholder in each string by the station', () => {
  const name = '<%= stationDisplayName %>'
  // The first text contains the placeholder twice, and its second one is expected to remain as it
  // is.
  serveOnly({ pushOptInCard: { ctaText: `${name}, ${name}`, dismissText: name, confirmText: 'Fine' } })
  expect(selectors.selectPushOptInCardConfig()).toMatchObject({
    ctaText: `KPAL, ${name}`,
    dismissText: 'KPAL',
    confirmText: 'Fine',
  })
})

test('the settings contain the enabled items in order, and stay the same object until the flags change', () => {
  const item = (id: string, ffKey: string) => ({ id, ffKey, title: id })
  // Item 'c' has a flag that is off and 'd' one that doesn't exist, so both are left out. 'b' is
  // served before 'a' to show that the items aren't sorted.
  const flags = {
    settingsConfig: [item('b', 'on'), item('c', 'off'), item('d', 'unknown'), item('a', 'on')],
    settingsConfigValues: { b: 'https://b.test' },
    settingsFeatureFlags: { on: true, off: false },
  }
  serveOnly(flags)
  const settings = selectors.selectCombinedSettingsConfig()
  // Comparing entries also checks the order, which `toEqual` ignores for the keys of an object.
  // Only 'b' has a value in `settingsConfigValues`.
  expect(Object.entries(settings)).toEqual([
    ['b', { ...item('b', 'on'), value: 'https://b.test' }],
    ['a', item('a', 'on')],
  ])
  expect(selectors.selectCombinedSettingsConfig()).toBe(settings)
  // The key 'on' is now missing and 'off' is true, so the selection is reversed. An outdated
  // memoized object would still contain 'b' and 'a'.
  serveOnly({ ...flags, settingsFeatureFlags: { off: true } })
  expect(Object.keys(selectors.selectCombinedSettingsConfig())).toEqual(['c'])
})

test('the help links contain the station', () => {
  serveOnly({
    meScreenConfig: {
      surveyUrlTemplate: 'https://survey.test/?{{STATION}}={{STATION}}',
      contactUrlTemplate: '{{domain}}/contact',
    },
  })
  // Both placeholders are replaced, unlike in the opt-in card, where only the first one is.
  expect(selectors.selectMeScreenSurveyLink('kpal')).toBe('https://survey.test/?kpal=kpal')
  expect(selectors.selectMeScreenContactLink('example')).toBe('https://example.com/contact')
})

/**
 * The path follows from the title unless it is given, so two sections with different titles need
 * an explicit path to clash.
 */
const section = (title: unknown, path = `/${title}`) => ({ title, path, section: path })
/**
 * A slug of undefined also becomes 'news', because default parameters apply to it. Pass null to
 * get a tab without a usable slug.
 */
const tab = (name: unknown, slug: unknown = 'news') => ({ name, screenID: name, slug })
const titles = () => selectors.selectTopNavBar().sections.map(({ title }) => title)
const tabs = () => selectors.selectBottomNavBarConfig().map(({ name }) => name)

// In the first case 5 and ' ' aren't usable titles, the second 'News' repeats a title, and 'B'
// repeats the path '/News'. In the second, null, an incomplete section and a plain string are
// skipped. If nothing usable is left, or the value isn't an array, the default sections are shown.
test.each([
  [[section('News'), section(5), section(' '), section('News', '/b'), section('B', '/News')], ['News']],
  [[null, section('Sports'), { title: 'Local' }, 'News'], ['Sports']],
  [[section('')], defaultRemoteConfig.topNavBar.sections.map(({ title }) => title)],
  [{ a: section('News') }, defaultRemoteConfig.topNavBar.sections.map(({ title }) => title)],
])('of the served sections %j, %j are shown', (sections, shown) => {
  serveOnly({ topNavBar: { sections } })
  expect(titles()).toEqual(shown)
})

// 'Me' stays because its slug falls back to 'news' in the helper, while 'Weather' is dropped for
// its null slug. The second 'Watch' is a duplicate.
test.each([
  [
    [tab('Watch'), tab('Watch'), tab('Me', undefined), tab('Weather', null)],
    ['Watch', 'Me'],
  ],
  [[], defaultRemoteConfig.bottomNavBar.map(({ name }) => name)],
  [{ 0: tab('Watch') }, defaultRemoteConfig.bottomNavBar.map(({ name }) => name)],
])('of the served tabs %j, %j are shown', (bottomNavBar, shown) => {
  serveOnly({ bottomNavBar })
  expect(tabs()).toEqual(shown)
})

test('unknown fields of sections and tabs are removed', () => {
  serveOnly({
    topNavBar: { sections: [{ ...section('News'), headerTextOverride: {} }] },
    bottomNavBar: [{ ...tab('Watch'), order: 1 }],
  })
  expect(selectors.selectTopNavBar().sections).toEqual([section('News')])
  // Checks the one field only, because the tab also has icon URLs that the served one lacks.
  expect(selectors.selectBottomNavBarConfig()[0]).not.toHaveProperty('order')
})

const { loginConfig, audioPlayerConfig, ccpaConfig } = defaultRemoteConfig
const playIcon = '/play.svg'
const { deprecation } = defaultRemoteConfig.versioningConfigModals
const link = { title: 'Tides', url: 'https://tides.test/' }
const row = { mode: 'thumbnails', placement: 'Below' }

// Each case serves an object or list that lacks something, and names the expected result. What
// fills a gap differs: some fields come from the defaults, others become an empty list, false or
// 0. For example, recommendations that are enabled without `params` get no rows. An experiment
// group without a name is dropped, and one without a percentage gets 0. `as const` keeps the names
// as literal types, so that they can index `selectors`.
test.each([
  ['selectTaboolaParamsList', { taboolaConfig: { enabled: true } }, []],
  ['selectShouldShowTaboolaTeasers', { taboolaConfig: { params: [] } }, false],
  ['selectTaboolaPublisherId', { taboolaConfig: { enabled: true } }, 'brakmont-network-androidapp'],
  [
    'selectCcpaConfig',
    { ccpaConfig: { requiredStateList: ['CA'] } },
    { ...ccpaConfig, requiredCountryList: [], requiredStateList: ['CA'] },
  ],
  ['selectRequiredStateList', { ccpaConfig: { requiredCountryList: ['CA'] } }, []],
  ['selectMeScreenStationsWithSurvey', { meScreenConfig: { contactUrlTemplate: '' } }, []],
  ['selectLoginConfig', { loginConfig: {} }, loginConfig],
  [
    'selectReadAloudControlIcons',
    { audioPlayerConfig: { icons: { android: { play: playIcon } } } },
    { ...audioPlayerConfig.icons.android, play: playIcon },
  ],
  ['selectSearchEnabledFlag', { exploreConfig: { searchPlaceholder: 'Find' } }, false],
  ['selectStoryAdInterval', { storyConfig: { commentsIcon: '' } }, 0],
  ['selectWeatherExpirationDurationConfig', { weatherWidgetConfig: {} }, 3600000],
  ['selectNumberOfRelatedStoryTopics', { storyTagsConfig: {} }, 5],
  ['selectFfHelpfulWeatherLinks', { ffHelpfulWeatherLinks: [{ title: 'A' }, { url: '/b' }, link] }, [link]],
  ['selectTaboolaParamsList', { taboolaConfig: { params: [{ mode: 'a' }, { placement: 'b' }, row] } }, [row]],
  ['selectCombinedSettingsConfig', { settingsConfig: [{ id: 'a', ffKey: 'contact-us' }] }, {}],
  [
    'selectExperimentConfig',
    { experimentConfig: { name: 'x', groups: [{ name: 'a' }, { percentage: 50 }] } },
    { isExperimentRunning: false, name: 'x', groups: [{ name: 'a', percentage: 0 }] },
  ],
  [
    'selectDeprecationVersioningConfigModal',
    { versioningConfigModals: { deprecation: { actions: [{ text: 'Get it', type: 'DOWNLOAD' }] } } },
    { actions: [{ text: 'Get it', type: 'DOWNLOAD', url: deprecation.actions[0]?.url }] },
  ],
] as const)('%s fills in the fields that are missing in %j', (name, flags, expected) => {
  // Without a site slug, recommendations are off whatever the flags say. The case that expects
  // false would then pass for the wrong reason, and the one for the publisher id would fail.
  Object.assign(selectExtra(), { taboolaSiteSlug: 'site' })
  serveOnly(flags)
  expect(selectors[name]()).toEqual(expected)
})

/**
 * `length` also counts an optional parameter such as `screen?`, so selectors like
 * `selectTaboolaParamsList` aren't in this list. Memoized selectors are, because their wrapper
 * takes no arguments.
 */
const withoutArguments = Object.entries(selectors).filter(([, select]) => select.length === 0)

test('no selector throws, whatever the flag service sends for a key', () => {
  // Each value is served for one key at a time, so a failure can be traced to a single key.
  const slips = [null, 5, 'text', true, [], {}, [null], [{}], [[]], { icons: 1, upgrade: {} }]
  const failures = Object.keys(defaultRemoteConfig).flatMap((key) =>
    slips.flatMap((slip) => {
      serveOnly({ [key]: slip })
      // Failures are collected instead of ending the test at the first one. An empty array adds
      // nothing to the list, and a string adds a line with the selector, the key and the value.
      return withoutArguments.flatMap(([name, select]) => {
        try {
          void (select as () => unknown)()
          return []
        } catch {
          return `${name} with ${key}: ${JSON.stringify(slip)}`
        }
      })
    }),
  )
  expect(failures).toEqual([])
})

test('every selector returns the same value until the flags change, because components compare it', () => {
  // The `get` functions are left out by their prefix, and selectors with parameters by their
  // length.
  const withoutArgument = Object.entries<unknown>(selectors).filter(
    (entry): entry is [string, () => unknown] =>
      entry[0].startsWith('select') && typeof entry[1] === 'function' && entry[1].length === 0,
  )
  // A selector that builds an object or array on each call fails here, and has to be wrapped in
  // `memoizeSelector`. Strings, numbers and booleans pass without it, because they compare by
  // value.
  expect(withoutArgument.filter(([, select]) => select() !== select()).map(([name]) => name)).toEqual([])
})
