import { useAppSelector } from '@/data/hooks'
import { selectLiveSectionScheduleTheme } from '@/data/theme'
import { useAppRoute, type SCREENS } from '@/navigation'
import { WatchScheduleScreen } from './WatchScheduleScreen'

export function ConnectedWatchScheduleScreen() {
  const { showtimes } = useAppRoute<typeof SCREENS.WATCH_SCHEDULE>().params
  return <WatchScheduleScreen showtimes={showtimes} theme={useAppSelector(selectLiveSectionScheduleTheme)} />
}
