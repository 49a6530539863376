/*
 * Wraps a story's content in a scroll view and lets descendants learn when they come into view.
 * The outer view holds the `area` ref, and descendants get `observe` through the context.
 */
import type { ReactNode } from 'react'
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native'
import { InViewContext, useInViewArea } from '@/components/kit/inView'

type StoryScrollProps = {
  scrollEnabled: boolean
  style: StyleProp<ViewStyle>
  contentStyle: StyleProp<ViewStyle>
  children: ReactNode
}

/** Scrolls the story and tells its ads when they come into view. */
export function StoryScroll({ scrollEnabled, style, contentStyle, children }: StoryScrollProps) {
  const { area, observe, check } = useInViewArea()
  // `check` also runs when the content changes size, because late content can shift items into
  // view without any scrolling.
  return (
    <View ref={area} style={style}>
      <InViewContext value={observe}>
        <ScrollView
          testID="story-scroll-view"
          keyboardShouldPersistTaps="handled"
          nestedScrollEnabled
          overScrollMode="never"
          scrollEnabled={scrollEnabled}
          scrollEventThrottle={200}
          contentContainerStyle={contentStyle}
          onScroll={check}
          onContentSizeChange={check}
        >
          {children}
        </ScrollView>
      </InViewContext>
    </View>
  )
}
