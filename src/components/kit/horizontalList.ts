/**
 * Lists that scroll horizontally inside the feed. They handle gestures before the tabs around the feed. Otherwise the
 * tabs would respond to a quick swipe through the list and change the section.
 */
export { FlatList, ScrollView } from 'react-native-gesture-handler'

export const horizontalListProps = { horizontal: true, showsHorizontalScrollIndicator: false }
