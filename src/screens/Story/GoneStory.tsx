import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useErrorBar } from '@/components/account'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { selectFfEnableBookmarking } from '@/config'
import { deleteBookmark, useIsStorySaved } from '@/data/bookmarks'
import { useAppSelector } from '@/data/hooks'
import { SpotIMAPI } from '@/platform/comments'

type GoneStoryProps = { uuid: string; retry: () => void }

/**
 * Replaces a story that the newsroom has withdrawn. Readers who have saved the story can remove it from their saved
 * stories here.
 */
export function GoneStory({ uuid, retry }: GoneStoryProps) {
  const canSave = useAppSelector(selectFfEnableBookmarking)
  const isSaved = useIsStorySaved(uuid)
  const errorBar = useErrorBar()
  const removeBookmark = () => {
    errorBar.hide()
    deleteBookmark(uuid).catch(errorBar.show)
  }

  // Close the comments, which cover the app and would otherwise stay open.
  useFocusEffect(useCallback(() => SpotIMAPI.closeConversationView(), []))

  return (
    <ConnectedErrorScreen
      isGone
      retryFunction={retry}
      testID="error-screen"
      link={
        canSave && isSaved
          ? { text: 'REMOVE FROM SAVED STORIES', onPress: removeBookmark, testID: 'remove-saved-story' }
          : undefined
      }
    />
  )
}
