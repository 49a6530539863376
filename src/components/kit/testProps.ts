/** Test tools find a view by its test id in browsers, and by its accessibility label on Android. */
export const testProps = (id?: string) => ({ testID: id, accessibilityLabel: id })
