import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { SectionTitle } from '@/components/cards'
import { ShortsScroller, type ShortsScrollerProps } from './ShortsScroller'

type ShortsScrollerWithTitleProps = ShortsScrollerProps & {
  title: string
  titleTheme?: ComponentProps<typeof SectionTitle>['theme']
}

/** A strip of stories under its title; nothing at all when there are none. */
export function ShortsScrollerWithTitle({ title, titleTheme, ...strip }: ShortsScrollerWithTitleProps) {
  if (strip.teasers.length === 0 && !strip.isLoading) return null
  return (
    <View>
      <SectionTitle sectionTitle={title} theme={titleTheme} />
      <ShortsScroller {...strip} />
    </View>
  )
}
