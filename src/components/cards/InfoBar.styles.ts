/*
 * Builds and caches the text styles for the parts of the line above a headline.
 */
import { weakMapMemoize } from '@reduxjs/toolkit'
import { StyleSheet } from 'react-native'
import { standardPalette } from '@/theme/standardPalette'
import type { TeaserCardTheme } from './TeaserCardTheme'

/**
 * The cache key is the identity of the theme object, so cards that share a theme share one sheet.
 * Changing a theme in place would keep the old colours; pass a new object instead.
 */
export const generateInfoBarStyles = weakMapMemoize((theme: TeaserCardTheme) =>
  StyleSheet.create({
    container: {
      alignSelf: 'flex-start',
      fontSize: 12,
      lineHeight: 14,
      fontWeight: 'bold',
      textTransform: 'uppercase',
    },
    status: { color: theme.statusColor ?? '#FF0000' },
    channel: { color: theme.channelColor ?? '#1E609D' },
    age: { color: theme.timeSincePublishColor ?? standardPalette.GREY_800, textTransform: 'lowercase' },
    override: { color: theme.overrideTextColor ?? '#008000' },
    sponsor: { color: theme.sponsorTextColor ?? standardPalette.GREY_800, textTransform: 'capitalize' },
    separator: { color: theme.dotColor ?? standardPalette.GREY_800, letterSpacing: -0.3 },
  }),
)
