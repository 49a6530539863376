/*
 * Derives the small card's dimensions and colours from a theme, cached per theme object. The
 * loading placeholders use the same sheet, so they match the real cards.
 */
import { weakMapMemoize } from '@reduxjs/toolkit'
import { StyleSheet } from 'react-native'
import type { TeaserCardTheme } from './TeaserCardTheme'

export const SMALL_TEASER_CARD_HEIGHT = 145

const PADDING = 16
const LINE = 1

export const generateSmallTeaserCardStyles = weakMapMemoize((theme: TeaserCardTheme) => {
  const height = theme.height ?? SMALL_TEASER_CARD_HEIGHT
  // Fills the minimum height between the paddings and above the border: 145 - 2 * 16 - 1 = 112. A
  // taller card keeps this image size.
  const imageSize = height - 2 * PADDING - LINE
  // Also a style of its own, for the large card's placeholder, which needs no padding or row.
  const frame = {
    backgroundColor: theme.backgroundColor ?? '#FFF',
    borderBottomWidth: LINE,
    borderBottomColor: theme.bottomLineColor ?? '#EAEDF0',
  }
  return StyleSheet.create({
    frame,
    card: {
      ...frame,
      flexDirection: 'row',
      gap: 10,
      width: '100%',
      // Long headlines and large text need more height.
      minHeight: height,
      padding: PADDING,
    },
    image: {
      width: imageSize,
      height: imageSize,
      borderRadius: 5,
      backgroundColor: theme.animationBackgroundColor,
    },
    column: { flex: 1 },
    title: {
      color: theme.fontColor ?? '#2D2D2D',
      marginTop: 2,
      fontSize: 16,
      lineHeight: 20,
      fontWeight: '600',
    },
  })
})
