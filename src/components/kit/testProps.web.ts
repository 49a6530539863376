/**
 * Sets no accessibility label, because screen readers would read it instead of the view's text. In browsers, test tools
 * find a view by its test id alone.
 */
export const testProps = (id?: string): { testID?: string; accessibilityLabel?: string } => ({ testID: id })
