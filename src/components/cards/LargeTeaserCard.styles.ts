import { weakMapMemoize } from '@reduxjs/toolkit'
import { StyleSheet, useWindowDimensions } from 'react-native'
import type { TeaserCardTheme } from './TeaserCardTheme'

const LARGE_TEASER_ASPECT_RATIO = 36 / 25

/** Maximum share of the window's height in landscape. A higher card would push its headline out of view. */
const MAX_WINDOW_SHARE = 0.45

export const generateLargeTeaserCardStyles = weakMapMemoize((theme: TeaserCardTheme) => {
  const gradientColor = theme.gradientColor ?? '#2D2D2D'
  return {
    gradientColors: [`${gradientColor}1A`, `${gradientColor}1A`, `${gradientColor}FF`] as const,
    ...StyleSheet.create({
      image: { width: '100%', backgroundColor: theme.animationBackgroundColor },
      gradient: {
        flexGrow: 1,
        justifyContent: 'flex-end',
        paddingTop: 16,
        paddingHorizontal: 16,
        paddingBottom: 20,
      },
      infoBar: {
        maxWidth: '100%',
        backgroundColor: theme.infobarBackgroundColor ?? '#FFF',
        borderRadius: 999,
        paddingHorizontal: 8,
        paddingVertical: 1,
        marginBottom: 4,
      },
      title: {
        color: theme.fontColor ?? '#FFF',
        fontSize: 22,
        lineHeight: 26,
        fontWeight: '900',
        textShadowColor: theme.shadowColor ?? '#2D2D2D',
        textShadowRadius: 4,
        textShadowOffset: { width: 0, height: 0 },
      },
    }),
  }
})

/** Minimum height of a large card. A long headline makes the card higher. */
export function useLargeTeaserHeight() {
  const { width, height } = useWindowDimensions()
  const ownHeight = width / LARGE_TEASER_ASPECT_RATIO
  return width > height ? Math.min(ownHeight, height * MAX_WINDOW_SHARE) : ownHeight
}
