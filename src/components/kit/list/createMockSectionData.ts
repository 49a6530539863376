const NAMES = ['Local', 'National', 'World', 'Business', 'Coronavirus', 'Sports']

/** Sample entries for a `UISectionList`. */
export const createMockSectionData = (names = NAMES, onPress?: (name: string) => void) =>
  names.map((name) => ({ name, onPress: () => onPress?.(name) }))
