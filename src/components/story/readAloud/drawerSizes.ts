import { useCallback, useState } from 'react'

/** Minimum height of the drawer's visible part, in each of its three positions. */
export const DRAWER_HEIGHTS = { small: 100, medium: 190, large: 400 } as const

export type DrawerSize = keyof typeof DRAWER_HEIGHTS
export type DrawerHeights = Record<DrawerSize, number>

/** Returns the position in which the drawer settles when the reader releases it at this height. */
export const nearestSize = (height: number, heights: DrawerHeights): DrawerSize =>
  (Object.keys(heights) as DrawerSize[]).reduce((best, size) =>
    Math.abs(heights[size] - height) < Math.abs(heights[best] - height) ? size : best,
  )

/** Returns the drawer's heights, and `fitContent`, which increases a height when large text needs more space. */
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
