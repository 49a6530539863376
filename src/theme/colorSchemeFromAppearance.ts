export type ColorScheme = 'light' | 'dark'

/** Light for a device without a preference. */
export const colorSchemeFromAppearance = (value: unknown): ColorScheme =>
  value === 'dark' ? 'dark' : 'light'
