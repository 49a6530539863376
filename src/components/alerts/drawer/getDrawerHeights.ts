import { PHONE_START_HEIGHT, TABLET_START_HEIGHT } from '../alertsHeight'

export const HANDLE_HEIGHT = 24
/** Cards begin within the handle's block. */
export const CARD_TOP = HANDLE_HEIGHT - 7
const SPACE_BELOW_CARD = 22

type Measures = {
  isTablet: boolean
  /** The part of the drawer that lies under the phone's own bar. */
  inset: number
  /** The tallest card's. */
  cardHeight: number
  available: number
}

export type DrawerHeights = ReturnType<typeof getDrawerHeights>

/** Where the drawer rests: collapsed, and expanded as far as there is room. */
export function getDrawerHeights({ isTablet, inset, cardHeight, available }: Measures) {
  const collapsed = inset + (isTablet ? TABLET_START_HEIGHT : PHONE_START_HEIGHT)
  const besideCard = CARD_TOP + SPACE_BELOW_CARD + inset
  const expanded = Math.max(collapsed, Math.min(besideCard + cardHeight, available))
  return { collapsed, expanded, inset, cardRoom: expanded - besideCard }
}
