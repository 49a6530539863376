/*
 * Builds the styles of the row below the carousel's pages.
 */
import { StyleSheet } from 'react-native'

export type CarouselTheme = { selectedColor?: string; unselectedColor?: string }

/**
 * Both side slots and the dots take an equal share of the row, so the dots stay centred when a
 * slot is empty. `selectedDot` only overrides the colour of `dot`.
 */
export const generateImageCarouselStyles = (theme: CarouselTheme) =>
  StyleSheet.create({
    bottomRow: { flexDirection: 'row', alignItems: 'center', marginTop: 10 },
    slot: { flex: 1 },
    dots: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
    dot: { fontSize: 42, lineHeight: 32, fontWeight: 'bold', color: theme.unselectedColor ?? '#CCC' },
    selectedDot: { color: theme.selectedColor ?? '#0276FF' },
  })
