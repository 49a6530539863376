import { useCallback } from 'react'
import { showSnackBar } from '@/components/kit/snackBar'
import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import { storyImageUrl, type Story } from '@/data/story'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { SpotIMAPI } from '@/platform/comments'

const THUMBNAIL_WIDTH = 360

/** Gives the function that opens the story's comments. */
export function useConversation(story: Story | undefined) {
  const media2Url = useAppSelector(selectMedia2Url)
  return useCallback(async () => {
    if (!story) return
    const { uuid: postId, url, title, teaser } = story
    const thumbnailUrl = teaser ? storyImageUrl(media2Url, teaser, THUMBNAIL_WIDTH) : ''
    try {
      await SpotIMAPI.openFullConversation({ postId, url, title, subtitle: '', thumbnailUrl })
    } catch {
      showSnackBar({
        prefixLabel: SNACKBAR_STRING_OPTIONS.ERROR_LABEL,
        message: SNACKBAR_STRING_OPTIONS.LOADING_ERROR,
        closeText: SNACKBAR_STRING_OPTIONS.SUCCESS_CLOSE_BUTTON,
      })
    }
  }, [story, media2Url])
}
