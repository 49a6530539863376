/*
 * Maps the screens for reading, exploring and searching news to their lazily loaded components,
 * headers and, for `EXPLORE`, an animation. `index.ts` spreads this map into `routes`.
 */
import { SCREENS } from '@/navigation'
import { lazyScreen } from '../lazyScreen'
import type { Routes } from './Routes'

/**
 * `withShortsToggle` holds the screen's own name and works only with a "back" header, because the
 * "exit" branch of `getScreenOptions` does not read it. The animation of `EXPLORE` meets no rival
 * value from its header: "exit" options set no animation, whereas "back" options set 'none'.
 */
export const newsRoutes = {
  [SCREENS.STORY]: {
    component: lazyScreen(() => import('@/screens/Story')),
    header: {
      screen_type: 'back',
      accessibilityLabel: `${SCREENS.STORY} back button`,
      withShortsToggle: SCREENS.STORY,
    },
    isEdgeToEdge: true,
  },
  [SCREENS.SHORTS]: {
    component: lazyScreen(() => import('@/screens/Shorts')),
    header: {
      screen_type: 'back',
      accessibilityLabel: `${SCREENS.SHORTS} back button`,
      withShortsToggle: SCREENS.SHORTS,
    },
  },
  [SCREENS.TAG]: {
    component: lazyScreen(() => import('@/screens/Tag')),
    header: { screen_type: 'back' },
  },
  [SCREENS.EXPLORE]: {
    component: lazyScreen(() => import('@/screens/Explore')),
    header: { screen_type: 'exit', title: '' },
    animation: 'ios_from_left',
  },
  [SCREENS.EXPLORE_FEED_LIST]: {
    component: lazyScreen(() => import('@/screens/ExploreFeedList')),
    header: { screen_type: 'back' },
  },
  [SCREENS.SEARCH_SCREEN]: {
    component: lazyScreen(() => import('@/screens/Search')),
    header: { screen_type: 'back', title: '' },
  },
  [SCREENS.WEB_VIEW]: {
    component: lazyScreen(() => import('@/screens/WebView')),
    header: { screen_type: 'back' },
  },
  [SCREENS.OPENWEB_TC]: {
    component: lazyScreen(() => import('@/screens/CommentTerms')),
    header: { screen_type: 'exit' },
  },
  [SCREENS.UPDATE_SCREEN_NAME]: {
    component: lazyScreen(() => import('@/screens/UpdateScreenName')),
    header: { screen_type: 'exit' },
  },
} satisfies Routes
