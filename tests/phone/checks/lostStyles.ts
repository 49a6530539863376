import type { Screen } from '../screen'
import { isText, nameOf } from '../view'

/** A browser hands these on to the texts within a view; a phone does not. */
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
