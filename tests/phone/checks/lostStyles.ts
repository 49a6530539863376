import type { Screen } from '../screen'
import { isText, nameOf } from '../view'

/** Text styles that a browser passes on from a view to the text inside. Android ignores them on a view. */
const TEXT_STYLES = ['textTransform', 'letterSpacing', 'textAlign', 'textShadowColor']

export function* lostStyles(screen: Screen) {
  const views = screen.all()
  const texts = views.filter(isText)
  for (const view of views.filter((one) => !isText(one) && TEXT_STYLES.some((style) => style in one.props))) {
    for (const text of texts.filter((one) => screen.isWithin(one, view))) {
      for (const style of TEXT_STYLES)
        if (style in view.props && !(style in text.props))
          yield `${style} of a plain view is lost on "${nameOf(text)}"`
    }
  }
}
