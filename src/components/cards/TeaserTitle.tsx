import { Image } from 'expo-image'
import { useState } from 'react'
import { Text, type StyleProp, type TextStyle } from 'react-native'
import { selectStoryTeaserIcons } from '@/config'
import { prepareTeaserTitle } from '@/lib/prepareTeaserTitle'

type TeaserTitleProps = {
  title: string
  hasVideo?: boolean
  hasGallery?: boolean
  iconSize: number
  color: string
  style: StyleProp<TextStyle>
  testID: string
}

const NBSP = '\u00a0'

/** A headline; the marks of a story with a video or with pictures stay beside its last word. */
export function TeaserTitle({
  title,
  hasVideo,
  hasGallery,
  iconSize,
  color,
  style,
  testID,
}: TeaserTitleProps) {
  return (
    <Text testID={testID} style={style}>
      {prepareTeaserTitle(title)}
      {(hasVideo || hasGallery) && (
        <TitleIcons hasVideo={hasVideo} hasGallery={hasGallery} size={iconSize} color={color} />
      )}
    </Text>
  )
}

type TitleIconsProps = Pick<TeaserTitleProps, 'hasVideo' | 'hasGallery' | 'color'> & { size: number }

function TitleIcons({ hasVideo, hasGallery, size, color }: TitleIconsProps) {
  const [{ videoIcon, galleryIcon }] = useState(selectStoryTeaserIcons)
  const style = { width: size, height: size }
  return (
    <>
      {hasVideo && NBSP}
      {hasVideo && <Image testID="video-icon" source={videoIcon} tintColor={color} style={style} />}
      {hasGallery && NBSP}
      {hasGallery && <Image testID="gallery-icon" source={galleryIcon} tintColor={color} style={style} />}
    </>
  )
}
