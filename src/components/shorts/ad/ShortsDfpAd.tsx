import type { TeaserAd } from '@/data/feeds'
import type { ShortPageProps } from '../ShortPageProps'

/** An ad as a page. */
export const ShortsDfpAd = (_page: ShortPageProps<TeaserAd>) => null
