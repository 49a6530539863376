import { useCallback, useEffect } from 'react'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  getSubtitleStorage,
  selectSubtitles,
  setSubtitles,
  setSubtitlesStorage,
  type SubtitlesState,
} from '@/data/video'

type Choice = Pick<SubtitlesState, 'enabled' | 'language'>

/** The reader's choice of subtitles, for all videos, and how to change it. */
export function useSubtitles() {
  const dispatch = useAppDispatch()
  const subtitles = useAppSelector(selectSubtitles)
  const { enabled, language, loaded } = subtitles

  useEffect(() => {
    if (loaded) return
    // From the first launch on there is a stored choice; what could not be read may be there, too.
    dispatch(getSubtitleStorage())
      .unwrap()
      .then(
        () => dispatch(setSubtitlesStorage()),
        () => {},
      )
  }, [dispatch, loaded])

  const choose = useCallback(
    (choice: Choice) => {
      if (choice.enabled === enabled && choice.language === language) return
      dispatch(setSubtitles(choice))
      // What could not be read may still be there.
      if (loaded) void dispatch(setSubtitlesStorage())
    },
    [dispatch, enabled, language, loaded],
  )
  return { subtitles, setSubtitles: choose }
}
