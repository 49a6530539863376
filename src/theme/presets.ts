import { addAlpha } from '@/lib/addAlpha'
import type { ThemeColors } from './colorSchemes'
import type { StyleGroup } from './StyleGroup'

/** Styles that several groups of the theme use, such as font sizes, the search field and the tab bar. */
export const createPresets = (colors: ThemeColors) =>
  ({
    title: {
      fontSize: 24,
      lineHeight: 28,
      paddingTop: 1,
      marginBottom: 8,
      letterSpacing: -0.2,
      color: colors.TEXT_COLOR,
      fontWeight: 'bold',
    },
    h2: { fontSize: 24, lineHeight: 28, letterSpacing: -0.2, color: colors.TEXT_COLOR, fontWeight: 'normal' },
    h3: { fontSize: 16, lineHeight: 22, color: colors.TEXT_COLOR, fontWeight: 'normal' },
    byLine: { fontSize: 13, lineHeight: 15, color: colors.TEXT_COLOR, letterSpacing: -0.2 },
    h5: { fontSize: 11, lineHeight: 16, color: colors.TEXT_COLOR, fontWeight: 'bold' },
    h6: { fontSize: 10, lineHeight: 14, color: colors.TEXT_COLOR, fontWeight: 'bold' },
    p: { fontSize: 16, lineHeight: 26, letterSpacing: -0.02, color: colors.TEXT_COLOR },
    loaders: {
      animationBackgroundColor: colors.LOADING_ANIMATION_BG,
      animationForegroundColor: colors.LOADING_ANIMATION_FG,
    },
    SearchField: {
      button: { color: colors.CTA_TEXT, fontSize: 16, fontWeight: 'normal', lineHeight: 22 },
      container: { backgroundColor: colors.BACKGROUND, borderColor: colors.GREY_2 },
      input: {
        borderColor: colors.TEXT_COLOR,
        activeBorderColor: colors.CTA_TEXT,
        fontSize: 16,
        fontWeight: 'normal',
        lineHeight: 22,
        selectionColor: addAlpha(colors.PRIMARY, 35),
        inputPlaceholderColor: colors.BLACK,
        inputPlaceholderColorAlt: colors.TEXT_COLOR,
        inputPlaceholderColorGrey: colors.GREY_3,
        height: 34,
      },
      closeButton: { color: colors.CTA_TEXT },
      cityListItem: { borderColor: colors.GREY_1 },
    },
    toolTipTheme: {
      popupContainer: { backgroundColor: colors.TOOL_TIP_BACKGROUND },
      popupTriangle: { backgroundColor: colors.TOOL_TIP_BACKGROUND },
      popupText: { color: colors.TOOL_TIP_TEXT },
    },
    tabBar: {
      sceneContainerStyle: { backgroundColor: colors.BACKGROUND, borderColor: colors.BACKGROUND },
      tabBarContainerStyle: {
        backgroundColor: colors.BACKGROUND,
        borderColor: colors.GREY_1,
        borderTopWidth: 1,
        borderBottomWidth: 1,
        shadowColor: 'transparent',
        elevation: 0,
      },
      labelTextStyle: { color: colors.PRIMARY },
      focusTabBorderColor: colors.PRIMARY,
      tabBorderColor: colors.PILL_BORDER,
      separatorDotColor: colors.PRIMARY,
      focusBackgroundColor: colors.PRIMARY,
      focusForegroundColor: colors.BACKGROUND,
    },
  }) satisfies StyleGroup

export type Presets = ReturnType<typeof createPresets>
