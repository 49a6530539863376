/** Test tools find a view by its test id in browsers. A label would replace the view's own text for screen readers. */
export const testProps = (id?: string): { testID?: string; accessibilityLabel?: string } => ({ testID: id })
