import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { SectionTitle } from '@/components/cards'
import { ShortsScroller, type ShortsScrollerProps } from './ShortsScroller'

type ShortsScrollerWithTitleProps = ShortsScrollerProps & {
  title: string
  titleTheme?: ComponentProps<typeof SectionTitle>['theme']
}

/** Strip of stories with a title. Keeps its height while the stories load, and renders nothing if there are none. */
export function ShortsScrollerWithTitle({ title, titleTheme, ...strip }: ShortsScrollerWithTitleProps) {
  const isEmpty = strip.teasers.length === 0
  if (isEmpty && !strip.isLoading) return null
  return (
    <View>
      <SectionTitle sectionTitle={title} theme={titleTheme} />
      {isEmpty ? <View className="h-[425px]" /> : <ShortsScroller {...strip} />}
    </View>
  )
}
