/*
 * Shows the row of story controls for a made-up story, inside an identity provider configured from
 * the station. An effect puts the story into the store and then makes it active, under the same id
 * that the controls receive.
 */
import { useEffect } from 'react'
import { StoryControls } from '@/components/story/controls'
import { selectIdentityTenant, selectCommentsIconUrl } from '@/config'
import { useAppDispatch } from '@/data/hooks'
import { setActiveStory, setStory, type Story } from '@/data/story'
import { useDarkmode } from '@/data/theme'
import { IdentityProvider } from '@/platform/identity'
import type { Example } from '../Example'

/**
 * The cast lets the story have only these fields; a control that needs another one must get it
 * added here.
 */
const story = {
  uuid: 'harbor-bridge',
  title: 'Harbor bridge opens',
  url: 'https://www.example.com/news/local/harbor-bridge/1',
  publishedDateTime: '2026-03-05T14:07:00Z',
} as Story

function Controls() {
  const dispatch = useAppDispatch()
  const isDarkMode = useDarkmode()
  useEffect(() => {
    // Stored before it becomes active, so the active id already has a story behind it.
    dispatch(setStory(story, story.uuid))
    dispatch(setActiveStory(story.uuid))
  }, [dispatch])
  return (
    <IdentityProvider {...selectIdentityTenant()!}>
      <StoryControls
        storyUuid={story.uuid}
        style={{ flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 16 }}
        isDarkMode={isDarkMode}
        ffEnableUserComment
        commentsIcon={selectCommentsIconUrl()}
        station="KPAL"
        commentingActive
        openConversationView={() => {}}
      />
    </IdentityProvider>
  )
}

export const examples: Example[] = [{ name: 'story controls', render: () => <Controls /> }]
