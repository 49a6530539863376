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

/** The reader's subtitle setting, which applies to all videos, and a function that changes it. */
export function useSubtitles() {
  const dispatch = useAppDispatch()
  const subtitles = useAppSelector(selectSubtitles)
  const { enabled, language, loaded } = subtitles

  useEffect(() => {
    if (loaded) return
    // At the first launch, store the default. If the read fails, don't store it, because a stored choice may exist.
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
      // Don't overwrite a stored choice that could not be read.
      if (loaded) void dispatch(setSubtitlesStorage())
    },
    [dispatch, enabled, language, loaded],
  )
  return { subtitles, setSubtitles: choose }
}
