/*
 * Puts a `List` into a view that serves as the visible area, and offers its items an observer
 * through `InViewContext`. Scroll events schedule a delayed check, while changes of content size
 * or layout check at once.
 */
import { View } from 'react-native'
import { InViewContext, useInViewArea } from '../inView'
import { List, type ListProps } from './List'

/** List whose items can use `useInView` to find out whether they are visible. */
export function InViewAwareList<Item>({ onScroll, ...listProps }: ListProps<Item>) {
  const { area, observe, check, scheduleCheck } = useInViewArea()

  return (
    <InViewContext value={observe}>
      <View ref={area} style={{ flex: 1 }} collapsable={false}>
        <List
          {...listProps}
          onScroll={(event) => {
            scheduleCheck()
            onScroll?.(event)
          }}
          onContentSizeChange={check}
          onLayout={check}
        />
      </View>
    </InViewContext>
  )
}
