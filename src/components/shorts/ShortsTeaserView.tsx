import { Text } from 'react-native'
import type { Teaser } from '@/data/feeds'
import type { ShortPageProps } from './ShortPageProps'

/** One story as a page: tapped, it opens. */
export const ShortsTeaserView = ({ item }: ShortPageProps<Teaser>) => <Text>{item.title}</Text>
