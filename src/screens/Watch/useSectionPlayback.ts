import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { useWindowDimensions } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  advanceToFollowingWatchSections,
  getVideos,
  playSelectedVideo,
  reconcileWatchPlaybackWithSectionFeed,
  selectJumpToStream,
  selectNowPlaying,
  selectWatchAutoplayNextEnabled,
  setHasNothingToPlay,
  setJumpToStream,
  type WatchFeed,
  type WatchTeaser,
} from '@/data/watch'

type SectionPlayback = {
  sectionName: string
  /** Part of the section that has loaded so far. */
  feed: WatchFeed | undefined
  /** Whether the section is known to have no videos. False while the section reloads. */
  isEmpty: boolean
  hasFailed: boolean
}

/**
 * Plays the requested video (`jumpToStream`), or fills an empty player with the first video of the section. If the
 * section has no videos, searches the following sections. Returns a function that plays a video of the section.
 */
export function useSectionPlayback({ sectionName, feed, isEmpty, hasFailed }: SectionPlayback) {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isPlayerEmpty = useAppSelector(selectNowPlaying) === null
  const jumpToStream = useAppSelector(selectJumpToStream)
  const startPlayback = useAppSelector(selectWatchAutoplayNextEnabled)
  const { width: screenWidth } = useWindowDimensions()

  const play = useCallback(
    (teaser: WatchTeaser) => {
      if (!feed) return
      const sectionWatchModel = feed.model
      void dispatch(playSelectedVideo({ teaser, sectionWatchModel, queueSectionName: sectionName }))
    },
    [dispatch, feed, sectionName],
  )

  useEffect(() => {
    if (!isFocused || !feed) return
    const items = getVideos(feed.model)
    const isRequested = jumpToStream !== null
    const video = isRequested ? items.find(({ title }) => title === jumpToStream) : items[0]
    if (!video || !(isRequested || isPlayerEmpty)) return
    play(video)
    if (isRequested) dispatch(setJumpToStream(null))
  }, [dispatch, feed, isFocused, isPlayerEmpty, jumpToStream, play])

  useEffect(() => {
    if (!feed) return
    const { model: watchFeedModel, isEndReached, isRenewal, error } = feed
    const isPartial = !isEndReached || isRenewal || error !== undefined
    const change = { sectionName, watchFeedModel, screenWidth, isPartial }
    void dispatch(reconcileWatchPlaybackWithSectionFeed(change))
  }, [dispatch, feed, screenWidth, sectionName])

  // If this section has no videos, look for one in the following sections, but only once. Otherwise, each reload of
  // this empty section would repeat the search.
  const hasMovedOn = useRef(false)
  const hasVideos = feed !== undefined && getVideos(feed.model).length > 0
  useEffect(() => {
    if (hasVideos || !isPlayerEmpty) hasMovedOn.current = false
    else if (isEmpty && isFocused && !hasMovedOn.current) {
      hasMovedOn.current = true
      const place = { screenWidth, startPlayback, fromSectionName: sectionName }
      void dispatch(advanceToFollowingWatchSections(place))
    }
  }, [dispatch, hasVideos, isEmpty, isFocused, isPlayerEmpty, screenWidth, sectionName, startPlayback])

  useEffect(() => {
    if (hasFailed && isFocused && isPlayerEmpty) dispatch(setHasNothingToPlay(true))
  }, [dispatch, hasFailed, isFocused, isPlayerEmpty])

  return play
}
