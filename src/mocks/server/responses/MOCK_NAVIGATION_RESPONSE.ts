/*
 * Builds the tree of the Explore menu from short helper calls. Each helper passes through `entry`,
 * which gives all entries the same shape, while the helper sets the link type and decides how URL
 * and ad unit are formed. Sections and groups keep relative paths, web pages get the site's
 * address in front, and outside links are taken as given. The nested calls run once, when the
 * module is first loaded, so the response is a constant object.
 */
import type { LINK_TYPE, NavigationSection } from '@/data/explore'

// Values of `LINK_TYPE`. Mocks may import only types from `data/`, not the enum itself.
const SECTION: LINK_TYPE.SECTION = 0
/**
 * A type import leaves no values at run time, so these numbers are written out and must be changed
 * together with the enum.
 */
const WEBVIEW: LINK_TYPE.WEBVIEW = 2
const EXTERNAL: LINK_TYPE.EXTERNAL = 3

const site = 'https://www.example.com'

/**
 * `name` and `displayName` get the same text. An `adUnit` of null leaves the key out altogether,
 * since spreading `false` adds nothing. The check is against null only, so an empty string would
 * be kept as an ad unit. Without `sections`, each call creates its own empty array, and entries
 * never share one.
 */
const entry = (
  linkType: LINK_TYPE,
  displayName: string,
  url: string,
  adUnit: string | null,
  sections: NavigationSection[] = [],
): NavigationSection => ({
  name: displayName,
  displayName,
  linkType,
  url,
  sections,
  ...(adUnit !== null && { adUnit }),
})

/** The ad unit of most sections is their path without the leading "/". */
const section = (name: string, path: string, adUnit: string | null = path.slice(1)) =>
  entry(SECTION, name, path, adUnit)
/**
 * A menu heading with its own path and nested entries. The ad unit can't be overridden here, as it
 * can in `section`. For "/weather" it is "weather". For "/", the path of News, `slice(1)` leaves
 * an empty string, which `||` turns into null, so News has no `adUnit` key.
 */
const group = (name: string, path: string, sections: NavigationSection[]) =>
  entry(SECTION, name, path, path.slice(1) || null, sections)
/**
 * The ad unit has no default here and must be given, or be null to leave it out: "Contests" has
 * none, but the page inside it has "contests". Omitted `sections` arrive in `entry` as undefined,
 * which triggers its default of an empty list.
 */
const page = (name: string, path: string, adUnit: string | null, sections?: NavigationSection[]) =>
  entry(WEBVIEW, name, site + path, adUnit, sections)
/**
 * The URL must be complete, because nothing is put in front of it, and its query is kept. Such an
 * entry has neither an ad unit nor nested sections.
 */
const outside = (name: string, url: string) => entry(EXTERNAL, name, url, null)

/** Sections of the station, in the groups of the Explore menu. */
export const MOCK_NAVIGATION_RESPONSE = {
  sections: [
    group('News', '/', [
      section('Local News', '/news/local', 'news/local/home'),
      section('Nation & World', '/news/nation-world'),
      section('Politics', '/news/politics'),
      section('Crime & Courts', '/news/crime'),
      section('Education', '/news/education'),
      section('Environment', '/news/environment'),
      section('Science', '/news/science'),
      section('Health', '/news/health'),
      section('Community', '/news/community'),
      section('Business', '/news/business', 'money/business'),
      section('Food & Drink', '/news/food'),
      section('Entertainment', '/news/entertainment', '/news/entertainment'),
      section('Ferries', '/news/ferries'),
      section('Money', '/money'),
      section('Wildlife', '/topic/wildlife'),
      section('World', '/topic/world', null),
      section('People', '/topic/people', null),
      section('Space', '/topic/space', null),
      section('Economy', '/topic/economy', null),
      section('Consumer', '/topic/consumer', null),
      section('Housing', '/topic/housing', null),
      section('Schools', '/topic/schools', null),
      section('Courts', '/topic/courts', null),
      section('Fires', '/topic/fire', null),
      section('Rescues', '/topic/rescue', null),
    ]),
    group('Weather', '/weather', [
      section("Today's Forecast", '/weather', 'weather/forecast'),
      section('Live Radar', '/weather/radar'),
      section('Weather Stories', '/topic/forecast'),
      page('Closings & Delays', '/weather/closings', null),
    ]),
    group('Traffic', '/traffic', [
      section('Traffic Map', '/traffic'),
      section('Road Work', '/topic/roads'),
      section('Buses & Trains', '/topic/transportation'),
      section('Ferry News', '/news/ferries'),
      outside('Harbor Cams', 'https://harbor.portalden.example/'),
    ]),
    group('Sports', '/sports', [
      section('All Sports', '/sports'),
      section('Soccer', '/sports/soccer'),
      section('Hockey', '/sports/hockey'),
      section('Basketball', '/sports/basketball'),
      section('Baseball', '/sports/baseball'),
      section('Football', '/topic/football', 'sports/football'),
      section('High School', '/sports/high-school'),
      section('Outdoors', '/sports/outdoors'),
      section('Fishing & Wildlife', '/topic/wildlife'),
      section('Fitness', '/news/health'),
      section('Races & Events', '/topic/events'),
      outside('Tickets', 'https://tickets.portalden.example/arena'),
    ]),
    group('Entertainment', '/entertainment', [
      section('Music', '/topic/music'),
      section('Movies', '/topic/movies'),
      section('Television', '/topic/television'),
      section('Celebrities', '/topic/celebrity'),
    ]),
    group('Money', '/money', [section('Local Business', '/news/business')]),
    group('Community', '/community', [
      section('Neighbors', '/news/community'),
      section('People of Port Alden', '/topic/people'),
      section('What to Do', '/topic/events'),
      section('Classrooms', '/news/education'),
      section('School Board', '/topic/schools'),
      section('Homes & Rents', '/topic/housing'),
      section('Nature', '/news/environment'),
      section('On the Water', '/news/ferries'),
    ]),
    group('Living', '/living', [
      section('Healthy Living', '/news/health'),
      section('Recipes & Restaurants', '/news/food'),
      section('Arts', '/topic/arts'),
      section('Shopping', '/topic/consumer'),
      section('Saving', '/topic/economy'),
      section('Getting Out', '/sports/outdoors'),
      section('Stargazing', '/topic/space'),
      section('Good News', '/topic/rescue', 'living/good-news'),
    ]),
    page('TV Listings', '/tv-listings', 'listings', [page('Tonight on KPAL 8', '/tv-listings', 'listings')]),
    page('Contests', '/contests', null, [page('Enter to Win', '/contests', 'contests')]),
    entry(SECTION, 'About Us', '#', null, [
      section('Meet the Team', '/station/people'),
      outside('Jobs at KPAL 8', 'https://www.brakmont.example/jobs/?utm_source=kpal&utm_medium=app'),
    ]),
  ],
}
