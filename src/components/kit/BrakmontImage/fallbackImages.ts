import demoIcon from './icons/demo.png'
import neutralIcon from './icons/neutral.png'

/** Station icons by station id, in upper case. */
export const fallbackImages: Partial<Record<string, number>> = { KPAL: demoIcon }

export const stationIcon = (stationId: string) => fallbackImages[stationId] ?? neutralIcon
