import { View } from 'react-native'
import { InViewContext, useInViewArea } from '../inView'
import { List, type ListProps } from './List'

/** A list that tells its items when they come into view and leave it (`useInView`). */
export function InViewAwareList<Item>({ onScroll, ...listProps }: ListProps<Item>) {
  const { area, observe, check, checkSoon } = useInViewArea()

  return (
    <InViewContext value={observe}>
      <View ref={area} style={{ flex: 1 }} collapsable={false}>
        <List
          {...listProps}
          onScroll={(event) => {
            checkSoon()
            onScroll?.(event)
          }}
          onContentSizeChange={check}
          onLayout={check}
        />
      </View>
    </InViewContext>
  )
}
