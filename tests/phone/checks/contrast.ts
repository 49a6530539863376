import type { Screen } from '../screen'
import { isButton, isText, nameOf, textOf, type Box, type View } from '../view'
import { colourOf, contrastOf, blend, WHITE, type Colour } from './colour'

/** Lowest contrast ratio that is visible in daylight. Readable text has more than 4. */
const MIN_CONTRAST = 1.6
const PICTURE = /Image|Gradient|Video|Blur|Map|WebView/

type Paint = { type: number; payload: number }

const contains = (outer: Box, { x, y, width, height }: Box) =>
  x + width / 2 >= outer.x &&
  x + width / 2 <= outer.x + outer.width &&
  y + height / 2 >= outer.y &&
  y + height / 2 <= outer.y + outer.height

/** Colour of a text or of an SVG shape. Undefined for other views. */
function foregroundOf(view: View): Colour | undefined {
  if (isText(view)) return textOf(view).trim() ? colourOf(view.props.color ?? 0xff000000) : undefined
  const fill = view.props.fill as Paint | undefined
  return view.name.startsWith('RNSVG') && fill?.type === 0 ? colourOf(fill.payload) : undefined
}

/** Reports text and icons inside buttons if their colour hardly differs from the background. */
export function* findLowContrast(screen: Screen) {
  const views = screen.all()
  const bounds = new Map(views.map((view) => [view, screen.boundsOf(view)]))

  /** Colour behind a view. Undefined when the view lies on an image. */
  function backgroundOf(view: View): Colour | undefined {
    let colour: Colour | undefined = WHITE
    for (const other of views) {
      if (other === view) return colour
      if (!contains(bounds.get(other)!, bounds.get(view)!)) continue
      const own = colourOf(other.props.backgroundColor ?? 0)
      if (PICTURE.test(other.name)) colour = undefined
      else if (own.alpha === 1) colour = own
      else if (colour) colour = blend(own, colour)
    }
    return colour
  }

  /** True if a parent clips the view. For example, a `Toggle` hides one of its two labels in this way. */
  const isCutOff = (view: View) =>
    [...screen.upwards(view)].some(
      (outer) => outer.props.overflow === 'hidden' && !contains(screen.boundsOf(outer), bounds.get(view)!),
    )

  for (const view of views.filter((one) => !isCutOff(one))) {
    const ink = foregroundOf(view)
    const button = ink && [...screen.upwards(view)].find(isButton)
    const background = button && backgroundOf(view)
    if (!background) continue
    const contrast = contrastOf(blend(ink, background), background)
    if (contrast < MIN_CONTRAST)
      yield `"${nameOf(view)}" of "${nameOf(button)}" has a contrast of ${contrast.toFixed(1)}`
  }
}
