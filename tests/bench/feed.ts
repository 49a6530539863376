import { compareWithPlain } from './compareWithPlain'
import { collectRows } from './inPage'

/** Measures a section with some 300 stories, which load in a few pages. */
void compareWithPlain({
  name: 'feed',
  path: '',
  flags: {
    topNavBar: { sections: [{ path: '/news', section: '/news', title: 'News' }] },
    teaserConfig: {
      limit: 100,
      adInterval: 5,
      adStartOffset: 4,
      nativeAdInterval: 0,
      nativeAdStartOffset: 1,
    },
  },
  scroller: 'Newsfeed/feed-list',
  height: 654,
  collect: collectRows,
})
