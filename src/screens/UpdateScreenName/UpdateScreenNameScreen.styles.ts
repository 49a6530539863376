/*
 * Turns the screen's theme into one style sheet, shared by the form and its list of criteria. The
 * highlight is a separate argument, because the caller chooses it by light or dark mode.
 */
import { StyleSheet } from 'react-native'
import type { selectScreenNameScreenTheme } from '@/data/theme'

/** Highlights the text field in light mode. In dark mode, this colour would be hard to read. */
export const BLUE_HIGHLIGHT = '#2C6AA3'

/**
 * Derived from the function, so that removing a style there breaks the components that use it at
 * compile time.
 */
export type ScreenNameStyles = ReturnType<typeof generateScreenNameStyles>

export const generateScreenNameStyles = (
  theme: ReturnType<typeof selectScreenNameScreenTheme>,
  highlight: string,
) =>
  StyleSheet.create({
    container: theme.container,
    header: theme.header,
    subHeader: theme.subHeader,
    help: { color: theme.helpCircleOutline.color },
    activeHelp: { color: highlight },
    criteria: { gap: 4 },
    criterion: theme.criteriaText,
    fulfilled: { color: '#19883A' },
    error: theme.errorText,
    legalText: theme.legalText,
    legalLink: theme.legalLink,
    button: { backgroundColor: theme.button.backgroundColor },
    disabledButton: { backgroundColor: theme.disabledButton.backgroundColor },
    buttonLabel: { color: theme.button.fontColor },
  })
