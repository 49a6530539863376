import { useCallback, useState } from 'react'

/** How much of the drawer stands above the screen's lower edge in its three positions, at least. */
export const DRAWER_HEIGHTS = { small: 100, medium: 190, large: 400 } as const

export type DrawerSize = keyof typeof DRAWER_HEIGHTS
export type DrawerHeights = Record<DrawerSize, number>

/** The position in which a drawer of this height comes to rest. */
export const nearestSize = (height: number, heights: DrawerHeights): DrawerSize =>
  (Object.keys(heights) as DrawerSize[]).reduce((best, size) =>
    Math.abs(heights[size] - height) < Math.abs(heights[best] - height) ? size : best,
  )

/** The drawer's heights, and how to tell what its content takes: large text needs more than they have. */
export function useDrawerHeights() {
  const [heights, setHeights] = useState<DrawerHeights>(DRAWER_HEIGHTS)
  const fitContent = useCallback(
    (size: DrawerSize, contentHeight: number) =>
      setHeights((last) => {
        const height = Math.max(DRAWER_HEIGHTS[size], contentHeight)
        return height === last[size] ? last : { ...last, [size]: height }
      }),
    [],
  )
  return { heights, fitContent }
}
