/*
 * Shows a row of switches for each placement, and answers each tap with a complete new matrix for
 * the caller to store.
 */
import type { TaboolaMatrix } from '@/data/debug'
import { SettingsTaboolaOverrideGroup } from './SettingsTaboolaOverrideGroup'

type SettingsTaboolaOverrideWallProps = {
  taboolaMatrix: TaboolaMatrix
  setDebugTaboolaMatrix: (matrix: TaboolaMatrix) => void
}

/** Debug switches that override the recommendation placements of `TaboolaWall`. */
export function SettingsTaboolaOverrideWall({
  taboolaMatrix,
  setDebugTaboolaMatrix,
}: SettingsTaboolaOverrideWallProps) {
  // Copies the rows instead of changing them, and fills in missing flags as false. For example,
  // setting the second flag of row 1 in `[[true], []]` gives `[[true, false], [false, true]]`.
  const setDebugMatrix = (row: number, isFirst: boolean, value: boolean) =>
    setDebugTaboolaMatrix(
      taboolaMatrix.map(([isSponsored = false, isInvalid = false], at) => {
        if (at !== row) return [isSponsored, isInvalid]
        return isFirst ? [value, isInvalid] : [isSponsored, value]
      }),
    )

  return taboolaMatrix.map((values, index) => (
    <SettingsTaboolaOverrideGroup key={index} values={values} index={index} setDebugMatrix={setDebugMatrix} />
  ))
}
