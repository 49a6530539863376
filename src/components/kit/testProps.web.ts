/** Automation finds a view by its test id here. A label would keep screen readers from the view's own text. */
export const testProps = (id?: string): { testID?: string; accessibilityLabel?: string } => ({ testID: id })
