/**
 * Builds the Explore menu as a tree of plain objects, ready to be sent as a response. One helper
 * makes the headings and the links beneath them alike, so both have the same shape, and a link is
 * simply an entry with an empty list. Links of the default type hold paths within the app, such as
 * those by which the newsroom files its stories, while the two other types below go with full
 * URLs.
 */
const SECTION = 0
const WEBVIEW = 2
const EXTERNAL = 3

/**
 * Recursive: a heading holds its links in sections, and a link holds an empty array rather than a
 * missing field, so code walking the tree needs no check for undefined.
 */
type Entry = {
  name: string
  displayName: string
  linkType: number
  url: string
  sections: Entry[]
  /**
   * Left out entirely, not set to undefined, when the entry has none.
   */
  adUnit?: string
}

/**
 * The ad unit is the path without its first character, so /news/local gives news/local. The length
 * check keeps the one-character URLs "/" and "#" from getting an empty ad unit, and entries with
 * another link type get none, because cutting a character off a full URL would leave a broken
 * string. A heading has to pass SECTION explicitly to reach the fourth parameter.
 */
const entry = (displayName: string, url: string, linkType = SECTION, sections: Entry[] = []): Entry => ({
  name: displayName,
  displayName,
  linkType,
  url,
  sections,
  ...(linkType === SECTION && url.length > 1 ? { adUnit: url.slice(1) } : {}),
})

/**
 * Has no trailing slash, because the paths appended to it begin with one.
 */
const site = 'https://www.example.com'

/** Response with the entries of the app's Explore menu. */
export const navigation = {
  sections: [
    entry('News', '/', SECTION, [
      entry('Local News', '/news/local'),
      entry('Nation & World', '/news/nation-world'),
      entry('Politics', '/news/politics'),
      entry('Crime & Courts', '/news/crime'),
      entry('Education', '/news/education'),
      entry('Environment', '/news/environment'),
      entry('Science', '/news/science'),
      entry('Community', '/news/community'),
      entry('Ferries', '/news/ferries'),
    ]),
    entry('Weather', '/weather', SECTION, [
      entry('Forecast', '/weather'),
      entry('Closings & Delays', '/weather/closings'),
      entry('Weather Cameras', `${site}/weather/cameras`, WEBVIEW),
    ]),
    entry('Sports', '/sports', SECTION, [
      entry('Soccer', '/sports/soccer'),
      entry('Hockey', '/sports/hockey'),
      entry('High School', '/sports/high-school'),
      entry('Baseball', '/sports/baseball'),
      entry('Basketball', '/sports/basketball'),
      entry('Outdoors', '/sports/outdoors'),
    ]),
    entry('Entertainment', '/news/entertainment', SECTION, [
      entry('Music', '/news/entertainment/music'),
      entry('Movies & TV', '/news/entertainment/movies'),
      entry('Food & Drink', '/news/food'),
      entry('Arts & Events', '/news/entertainment/arts'),
    ]),
    entry('Living', '/news/health', SECTION, [
      entry('Health', '/news/health'),
      entry('Money', '/money'),
      entry('Business', '/news/business'),
      entry('Traffic', '/traffic'),
    ]),
    entry('Watch', '/watch', SECTION, [
      entry('Live Newscasts', '/watch'),
      entry('TV Listings', `${site}/tv-listings`, WEBVIEW),
    ]),
    entry('About Us', '#', SECTION, [
      entry('Meet the Team', '/station/people'),
      entry('Contact Us', `${site}/station/contact`, WEBVIEW),
      entry('Jobs at KPAL 8', 'https://www.brakmont.example/jobs/?from=kpal', EXTERNAL),
      entry('Port Alden Harbor Cams', 'https://harbor.portalden.example/', EXTERNAL),
    ]),
  ],
}
