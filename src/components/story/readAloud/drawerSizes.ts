/** How much of the drawer stands above the screen's lower edge in its three positions. */
export const DRAWER_HEIGHTS = { small: 100, medium: 190, large: 400 } as const

export type DrawerSize = keyof typeof DRAWER_HEIGHTS

const SIZES = Object.keys(DRAWER_HEIGHTS) as DrawerSize[]

/** The position in which a drawer of this height comes to rest. */
export const nearestSize = (height: number): DrawerSize =>
  SIZES.reduce((best, size) =>
    Math.abs(DRAWER_HEIGHTS[size] - height) < Math.abs(DRAWER_HEIGHTS[best] - height) ? size : best,
  )
