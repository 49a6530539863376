import type { ThemeColors } from '../colorSchemes'
import type { StyleGroup } from '../StyleGroup'

/** Styles of the card that offers push notifications, and of the introduction to the home-screen widget. */
export const alertGroups = (colors: ThemeColors) =>
  ({
    pushOptInCard: {
      backgroundColor: colors.PUSH_OPTIN_BACKGROUND,
      popUpBackgroundColor: colors.TOOL_TIP_BACKGROUND,
      popupTexColor: colors.TOOL_TIP_TEXT,
    },
    widgetOnBoardingScreen: {
      iconColor: colors.PRIMARY,
      button: { backgroundColor: colors.SCREEN_NAME_ENABLED_BUTTON, color: colors.WHITE },
      container: { backgroundColor: colors.BACKGROUND },
      textColor: colors.TEXT_COLOR,
    },
  }) satisfies StyleGroup
