/*
 * Turns the account screen's theme into styles for the page and its read-only fields, and into the
 * theme shape that the account rows expect.
 */
import { StyleSheet } from 'react-native'
import type { AccountRowTheme } from '@/components/account'
import type { selectManageAccountScreenTheme } from '@/data/theme'

export type ManageAccountTheme = ReturnType<typeof selectManageAccountScreenTheme>
export type ManageAccountStyles = ReturnType<typeof generateManageAccountStyles>

/**
 * The row component nests its colors differently, so each one is moved to its place, such as
 * chevronColor to rightIcon.color.
 */
export const toRowTheme = ({ button }: ManageAccountTheme): AccountRowTheme => ({
  button: { borderColor: button.borderColor },
  text: { color: button.textColor },
  rightIcon: { color: button.chevronColor },
})

/**
 * The label is 18 high and sits at -9, so about half of it rises above the field's border. Its
 * background matches the page to hide the border behind the text. The shrinking field text lets a
 * long email wrap inside the box.
 */
export const generateManageAccountStyles = ({ backgroundColor, button, text }: ManageAccountTheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor },
    content: { gap: 16, padding: 16, paddingTop: 24 },
    field: {
      minHeight: 60,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 20,
      paddingHorizontal: 20,
      paddingVertical: 14,
      borderWidth: 1,
      borderRadius: 16,
      borderColor: button.borderColor,
    },
    fieldLabel: {
      position: 'absolute',
      top: -9,
      left: 16,
      paddingHorizontal: 4,
      fontSize: 12,
      lineHeight: 18,
      fontWeight: '600',
      color: text.primaryColor,
      backgroundColor,
      pointerEvents: 'none',
    },
    fieldText: { flexShrink: 1, minWidth: 0, fontSize: 16, lineHeight: 22, color: text.primaryColor },
  })
