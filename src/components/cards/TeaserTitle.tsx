/*
 * Renders a headline as nested text, so that the icons flow inline behind its last word. Without a
 * video or a gallery, a single text element is enough. Otherwise the prepared title is split at
 * its last space, and the last word shares an inner, unbroken text with the icons. The icons'
 * size, color and source pass through `iconProps` unchanged.
 */
import { Image } from 'expo-image'
import { useState } from 'react'
import { Text, type ImageStyle, type StyleProp, type TextStyle } from 'react-native'
import { selectStoryTeaserIcons } from '@/config'
import { prepareTeaserTitle } from '@/lib/prepareTeaserTitle'
import { createImageSource } from '@/platform/networkImage'

type TeaserTitleProps = {
  title: string
  hasVideo?: boolean
  hasGallery?: boolean
  numberOfLines?: number
  iconSize: number
  color: string
  icons?: ReturnType<typeof selectStoryTeaserIcons>
  style: StyleProp<TextStyle>
  testID: string
}

const NBSP = '\u00a0'

// Styles for browsers, which would otherwise wrap the line before an icon and place the icon too low.
const unbroken = { whiteSpace: 'nowrap' } as TextStyle
const centered = { verticalAlign: 'middle' } as ImageStyle

/** Headline of a story. The icons for a video or a gallery never wrap away from the last word. */
export function TeaserTitle({
  title,
  hasVideo,
  hasGallery,
  numberOfLines,
  style,
  testID,
  ...iconProps
}: TeaserTitleProps) {
  const text = prepareTeaserTitle(title)
  const textProps = { testID, numberOfLines, style }
  if (!hasVideo && !hasGallery) return <Text {...textProps}>{text}</Text>

  // In "Cup won", the last space is at 3, so the split at 4 gives "Cup " and "won". Without a
  // space, -1 + 1 gives 0, and the whole title stays unbroken.
  const lastWordAt = text.lastIndexOf(' ') + 1
  return (
    <Text {...textProps}>
      {text.slice(0, lastWordAt)}
      <Text style={unbroken}>
        {text.slice(lastWordAt)}
        {hasVideo && <TitleIcon name="videoIcon" {...iconProps} />}
        {hasGallery && <TitleIcon name="galleryIcon" {...iconProps} />}
      </Text>
    </Text>
  )
}

type TitleIconProps = Pick<TeaserTitleProps, 'iconSize' | 'color' | 'icons'> & {
  name: keyof ReturnType<typeof selectStoryTeaserIcons>
}

function TitleIcon({ name, iconSize, color, icons }: TitleIconProps) {
  // Picked on the first render and kept while the icon is mounted. A later change of `icons` has
  // no effect.
  const [uri] = useState(() => (icons ?? selectStoryTeaserIcons())[name])
  return (
    <>
      {NBSP}
      <Image
        testID={name}
        source={createImageSource(uri)}
        tintColor={color}
        accessibilityLabel=""
        loading="eager"
        style={[centered, { width: iconSize, height: iconSize }]}
      />
    </>
  )
}
