/** Automation finds a view by its test id in the browser and by its accessibility label on a phone. */
export const testProps = (id?: string) => ({ testID: id, accessibilityLabel: id })
