/*
 * Adds the chip's fixed shape to a themed button and leaves the colours to the theme. Later styles
 * win, and they are applied in this order: theme colours, the chip's shape, the caller's styles.
 */
import { StyleSheet } from 'react-native'
import { ButtonTypes } from '@/data/theme'
import type { ButtonProps } from './Button'
import { ConnectedThemedButton } from './ThemedButton'

/** Pill-shaped button with a shadow and an upper-case label, in the theme's chip colours. */
export function ChipsButton({ containerStyle, textContainerStyle, textStyle, ...buttonProps }: ButtonProps) {
  return (
    <ConnectedThemedButton
      {...buttonProps}
      type={ButtonTypes.CHIP}
      containerStyle={[styles.pill, containerStyle]}
      textContainerStyle={[styles.textContainer, textContainerStyle]}
      textStyle={[styles.text, textStyle]}
    />
  )
}

/**
 * The height of 30 is the line height of 16 plus 7 of padding above and below. The elevation draws
 * the shadow on Android, the shadow props draw it on iOS.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    height: 30,
    borderRadius: 9999,
    elevation: 5,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
    shadowOpacity: 0.5,
  },
  textContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 7,
    paddingHorizontal: 16,
  },
  text: { fontSize: 14, lineHeight: 16, fontWeight: '700', textTransform: 'uppercase' },
})
