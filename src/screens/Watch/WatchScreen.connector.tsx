/*
 * Connects one section to the store: it loads the section's feed, starts playback from it, polls
 * if it is the live section, and hands the result to `WatchScreen`. The feed drives both the list
 * and the player, so `play` always works with the videos that are on display.
 */
import { useIsFocused, type RouteProp } from '@react-navigation/native'
import { useContext } from 'react'
import { useShowtimes } from '@/components/watch'
import { selectWatchScreenDebugError } from '@/data/debug'
import { useAppSelector } from '@/data/hooks'
import { selectLanguageCode, selectWatchScreenStrings } from '@/data/strings'
import { selectWatchScreenTheme } from '@/data/theme'
import {
  currentSection,
  getDisplayName,
  isLiveSection,
  selectNowPlaying,
  selectUpNext,
  type WatchSection,
} from '@/data/watch'
import { selectCity, selectStationDefaultZipWeatherData } from '@/data/weather'
import { SCREENS } from '@/navigation'
import { Screens, Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { useSectionPlayback } from './useSectionPlayback'
import { useWatchLiveFeedPoll } from './useWatchLiveFeedPoll'
import { useWatchSectionFeed } from './useWatchSectionFeed'
import { WatchNavigatorFocusedContext } from './WatchNavigatorFocusedContext'
import { WatchScreen } from './WatchScreen'

export function ConnectedWatchScreen({ route }: { route: RouteProp<Record<string, WatchSection>> }) {
  const section = useAppSelector(() => currentSection(route.params))
  const { name, url } = section
  const isLive = isLiveSection(name)
  // `isFocused` holds for the selected section only, `isWatchFocused` for the Watch tab with
  // whichever section. Without a provider, the section's own focus stands in.
  const isFocused = useIsFocused()
  const isWatchFocused = useContext(WatchNavigatorFocusedContext) ?? isFocused
  const languageCode = useAppSelector(selectLanguageCode)
  const isErrorSimulated = useAppSelector(selectWatchScreenDebugError)

  const { feed, items, poll, reloadIfNeeded, hasFailed, ...loading } = useWatchSectionFeed(section)
  const { isFetching } = loading
  // An empty first page doesn't prove that the section is empty, as later pages may have videos. A
  // running or failed request leaves the question open, too.
  const isComplete = feed !== undefined && feed.isEndReached && !isFetching && !hasFailed
  // A true value lets `useSectionPlayback` search the following sections, which a simulated error
  // must not set off.
  const isEmpty = isComplete && items.length === 0 && !isErrorSimulated
  const play = useSectionPlayback({ sectionName: name, feed, isEmpty, hasFailed })
  // Polling continues while the reader looks at another section, so that a starting broadcast is
  // noticed there as well.
  useWatchLiveFeedPoll({ isActive: isLive && isWatchFocused, isFetching, poll, reloadIfNeeded })

  const city = selectCity(useAppSelector(selectStationDefaultZipWeatherData))
  useAnalyticsScreenView(
    {
      screen_type: SCREENS.WATCH,
      screen: url,
      screen_name: `${city} ${Screens4.watchLong}`,
      screen_class: '/watch',
    },
    { logLine: Screens.Watch },
  )

  // Some hooks are called within these props. They run on each render only because nothing returns
  // earlier, so an early return above would break the order of hooks.
  return (
    <WatchScreen
      {...loading}
      items={items}
      hasLoaded={feed !== undefined}
      hasFailed={hasFailed}
      isEndReached={feed?.isEndReached ?? false}
      isErrorSimulated={isErrorSimulated}
      isLiveSection={isLive}
      displayName={getDisplayName(section, languageCode)}
      showtimes={useShowtimes(isLive && isWatchFocused)}
      nowPlayingUuid={useAppSelector(selectNowPlaying)?.uuid}
      upNextUuid={useAppSelector(selectUpNext)?.uuid}
      play={play}
      strings={useAppSelector(selectWatchScreenStrings)}
      theme={useAppSelector(selectWatchScreenTheme)}
    />
  )
}
