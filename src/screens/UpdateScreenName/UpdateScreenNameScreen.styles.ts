import { StyleSheet } from 'react-native'
import type { selectScreenNameScreenTheme } from '@/data/theme'

export type ScreenNameStyles = ReturnType<typeof generateScreenNameStyles>

export const generateScreenNameStyles = (theme: ReturnType<typeof selectScreenNameScreenTheme>) =>
  StyleSheet.create({
    container: theme.container,
    header: theme.header,
    subHeader: { ...theme.subHeader, fontSize: 14 },
    criteria: { gap: 4 },
    criteriaHeader: { ...theme.criteriaText, fontSize: 14, fontWeight: '600' },
    criterion: { ...theme.criteriaText, fontSize: 14 },
    fulfilled: { color: '#19883A' },
    error: theme.errorText,
    legalText: theme.legalText,
    legalLink: theme.legalLink,
    button: { backgroundColor: theme.button.backgroundColor },
    disabledButton: { backgroundColor: theme.disabledButton.backgroundColor },
    buttonLabel: { color: theme.button.fontColor },
  })
