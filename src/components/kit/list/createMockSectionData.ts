/**
 * Builds sample entries that pass their own name to `onPress`.
 */
const NAMES = ['Local', 'National', 'World', 'Business', 'Coronavirus', 'Sports']

export const createMockSectionData = (names = NAMES, onPress?: (name: string) => void) =>
  names.map((name) => ({ name, onPress: () => onPress?.(name) }))
