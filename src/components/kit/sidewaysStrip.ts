/**
 * Lists that scroll sideways inside the feed. They look at each movement before the tabs around the feed do: those
 * would take a quick swipe through the strip for their own, and change the section.
 */
export { FlatList, ScrollView } from 'react-native-gesture-handler'

export const sidewaysStrip = { horizontal: true, showsHorizontalScrollIndicator: false }
