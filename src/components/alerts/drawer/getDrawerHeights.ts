import { PHONE_START_HEIGHT, TABLET_START_HEIGHT } from '../alertsHeight'

export const HANDLE_HEIGHT = 24
/** Top of the cards, which overlap the handle's area by 7 points. */
export const CARD_TOP = HANDLE_HEIGHT - 7
const SPACE_BELOW_CARD = 22

type Measures = {
  isTablet: boolean
  /** Height of the system's navigation bar, if it covers the lower end of the drawer. Otherwise 0. */
  inset: number
  /** Height of the tallest card. */
  cardHeight: number
  available: number
}

export type DrawerHeights = ReturnType<typeof getDrawerHeights>

/** Heights of the collapsed and the expanded drawer. The expanded drawer fits the tallest card, if space allows. */
export function getDrawerHeights({ isTablet, inset, cardHeight, available }: Measures) {
  const collapsed = inset + (isTablet ? TABLET_START_HEIGHT : PHONE_START_HEIGHT)
  const besideCard = CARD_TOP + SPACE_BELOW_CARD + inset
  const expanded = Math.max(collapsed, Math.min(besideCard + cardHeight, available))
  return { collapsed, expanded, inset, cardRoom: expanded - besideCard }
}
