import type { ShortPageProps } from '../ShortPageProps'

/** The weather of the chosen place as a page. */
export const WeatherWidgetShorts = (_page: ShortPageProps) => null
