export { FlatList, ScrollView } from 'react-native'

const keepToItself = (event: { stopPropagation(): void }) => event.stopPropagation()

/**
 * Properties of a list that scrolls sideways inside the feed. Without them the tabs around the feed take
 * its movement for their own, and a swipe through the strip changes the section too.
 */
export const sidewaysStrip = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  onTouchMove: keepToItself,
  onMomentumScrollBegin: keepToItself,
  onMomentumScrollEnd: keepToItself,
}
