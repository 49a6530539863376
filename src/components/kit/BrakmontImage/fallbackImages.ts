import demoIcon from './icons/demo.png'
import neutralIcon from './icons/neutral.png'

/** Station icons. The keys are station ids in upper case. */
export const fallbackImages: Partial<Record<string, number>> = { KPAL: demoIcon }

export const stationIcon = (stationId: string) => fallbackImages[stationId] ?? neutralIcon
