import { useWindowDimensions } from 'react-native'
import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import { storyImageUrl, type Story } from '@/data/story'

/** URL of the story's teaser image, as wide as the screen. Empty if there is none. */
export function useTeaserImageUrl(story: Story | undefined) {
  const { width } = useWindowDimensions()
  const media2Url = useAppSelector(selectMedia2Url)
  const teaser = story?.teaser
  return teaser?.large16x9Filename ? storyImageUrl(media2Url, teaser, width) : ''
}
