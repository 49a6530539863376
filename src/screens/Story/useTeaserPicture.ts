import { useWindowDimensions } from 'react-native'
import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import { storyImageUrl, type Story } from '@/data/story'

/** The address of the picture with which the lists show the story, as wide as the screen; empty without one. */
export function useTeaserPicture(story: Story | undefined) {
  const { width } = useWindowDimensions()
  const media2Url = useAppSelector(selectMedia2Url)
  const teaser = story?.teaser
  return teaser?.large16x9Filename ? storyImageUrl(media2Url, teaser, width) : ''
}
