import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { pause } from '@/data/readAloud'
import { selectAdTheme } from '@/data/theme'
import { DFPDisplayAd, type DFPDisplayAdProps } from './DFPDisplayAd'

type ConnectedViewportAwareBannerProps = Omit<DFPDisplayAdProps, 'theme' | 'onPress'>

/** An ad among a screen's content. A press on it silences the story that is read aloud. */
export function ConnectedViewportAwareBanner(props: ConnectedViewportAwareBannerProps) {
  const dispatch = useAppDispatch()
  return <DFPDisplayAd {...props} theme={useAppSelector(selectAdTheme)} onPress={() => dispatch(pause())} />
}
