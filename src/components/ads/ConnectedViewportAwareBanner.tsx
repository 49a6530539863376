import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { pause } from '@/data/readAloud'
import { selectAdTheme } from '@/data/theme'
import { DFPDisplayAd, type DFPDisplayAdProps } from './DFPDisplayAd'

type ConnectedViewportAwareBannerProps = Omit<DFPDisplayAdProps, 'theme' | 'onPress'>

/** Ad within the content of a screen. Pressing the ad pauses the story that is being read aloud. */
export function ConnectedViewportAwareBanner(props: ConnectedViewportAwareBannerProps) {
  const dispatch = useAppDispatch()
  return <DFPDisplayAd {...props} theme={useAppSelector(selectAdTheme)} onPress={() => dispatch(pause())} />
}
