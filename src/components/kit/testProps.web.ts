/**
 * Test tools find a view by its test id in browsers. With a label, screen readers wouldn't read the view's own text.
 */
export const testProps = (id?: string): { testID?: string; accessibilityLabel?: string } => ({ testID: id })
