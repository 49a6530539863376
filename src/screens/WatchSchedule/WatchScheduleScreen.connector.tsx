import { useShowtimes } from '@/components/watch'
import { useAppSelector } from '@/data/hooks'
import { selectLiveSectionScheduleTheme } from '@/data/theme'
import { useAppRoute, type SCREENS } from '@/navigation'
import { WatchScheduleScreen } from './WatchScheduleScreen'

export function ConnectedWatchScheduleScreen() {
  const { params } = useAppRoute<typeof SCREENS.WATCH_SCHEDULE>()
  // The reader can open this screen before the schedule has loaded, so continue to load it here.
  const showtimes = useShowtimes(true, params.showtimes)
  return <WatchScheduleScreen showtimes={showtimes} theme={useAppSelector(selectLiveSectionScheduleTheme)} />
}
