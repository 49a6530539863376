import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { showSnackBar, useOwnSnackBar } from '@/components/kit/snackBar'
import { useOnReturn } from '@/components/kit/useOnReturn'
import { getNumComments } from '@/data/commenting'
import { useAppDispatch } from '@/data/hooks'
import type { Story } from '@/data/story'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { SpotIMAPI } from '@/platform/comments'
import { canWriteComments } from './comments/commentAccess'
import { useTeaserImageUrl } from './useTeaserImageUrl'

/**
 * Returns a function that opens the story's comments. The comments close when the reader leaves the story. Updates the
 * number of comments when the reader returns to the story, also from the comments.
 */
export function useConversation(story: Story | undefined) {
  const thumbnailUrl = useTeaserImageUrl(story)
  const { keep: keepBar, hide: hideBar } = useOwnSnackBar()

  const dispatch = useAppDispatch()
  const storyUuid = story?.uuid
  const loadCount = useCallback(() => {
    if (storyUuid) void dispatch(getNumComments(storyUuid))
  }, [dispatch, storyUuid])
  useOnReturn(loadCount)

  const leave = useCallback(() => {
    SpotIMAPI.closeConversationView()
    hideBar()
  }, [hideBar])
  useFocusEffect(useCallback(() => leave, [leave]))

  return useCallback(async () => {
    if (!story) return
    hideBar()
    const { uuid: postId, url, title } = story
    try {
      const isReadOnly = !canWriteComments()
      await SpotIMAPI.openFullConversation({ postId, url, title, subtitle: '', thumbnailUrl, isReadOnly })
      // The reader may have written a comment.
      loadCount()
    } catch {
      keepBar(
        showSnackBar({
          prefixLabel: SNACKBAR_STRING_OPTIONS.ERROR_LABEL,
          message: SNACKBAR_STRING_OPTIONS.LOADING_ERROR,
          closeText: SNACKBAR_STRING_OPTIONS.SUCCESS_CLOSE_BUTTON,
          isActionResult: true,
        }),
      )
    }
  }, [story, thumbnailUrl, loadCount, keepBar, hideBar])
}
