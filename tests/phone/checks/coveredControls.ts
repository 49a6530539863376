import { device } from '../device'
import type { Screen } from '../screen'
import { isButton, isField, isList, isSwitch, nameOf } from '../view'

const BOTTOM = device.height - device.navigationBar
/** Buttons taller than this, such as large images, may extend below the system bars. */
const LARGE = 200

/** Reports controls that have no size, or that the system bars cover at every scroll position. */
export function* findCoveredControls(screen: Screen) {
  for (const view of screen.all()) {
    if (!isButton(view) && !isField(view) && !isSwitch(view)) continue
    const { x, y, width, height } = screen.boundsOf(view)
    if (width < 1 || height < 1) {
      yield `"${nameOf(view)}" has no room`
      continue
    }
    const lists = [...screen.upwards(view)].filter(isList)
    const above = lists.reduce((sum, list) => sum + screen.offsetOf(list).y, 0)
    const whole = lists.reduce(
      (sum, list) => sum + screen.contentOf(list).height - screen.placeOf(list).height,
      0,
    )
    const [first, last] = [y + above, y + above - Math.max(0, whole)]
    const isOnScreen = x + width > 0 && x < device.width && last < device.height
    if (!isOnScreen || height > LARGE) continue
    if (last + height > BOTTOM + 2) yield `"${nameOf(view)}" lies below the navigation bar`
    if (first < device.statusBar - 2) yield `"${nameOf(view)}" lies below the status bar`
  }
}
