export { FlatList, ScrollView } from 'react-native'

const keepToItself = (event: { stopPropagation(): void }) => event.stopPropagation()

/**
 * Props of a list that scrolls horizontally inside the feed. Without them, the tabs around the feed also respond to a
 * swipe through the list and change the section.
 */
export const horizontalListProps = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  onTouchMove: keepToItself,
  onMomentumScrollBegin: keepToItself,
  onMomentumScrollEnd: keepToItself,
}
