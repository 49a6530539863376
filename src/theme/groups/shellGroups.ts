import type { ThemeColors } from '../colorSchemes'
import type { StyleGroup } from '../StyleGroup'

/** Styles of the navigation and of components that many screens share. */
export const shellGroups = (colors: ThemeColors) =>
  ({
    ad: { backgroundColor: colors.BACKGROUND, fontColor: colors.TEXT_COLOR, bottomLineColor: colors.GREY_1 },
    bottomNavigation: {
      selectedTabColor: colors.PRIMARY,
      activeTintColor: colors.BACKGROUND,
      inactiveTintColor: colors.NAV_BAR_ICON_UNSELECTED,
      container: {
        backgroundColor: colors.NAV_BAR_CONTAINER_BACKGROUND,
        display: 'flex',
        flexDirection: 'row',
        alignItems: 'center',
      },
      tabStyle: { justifyContent: 'space-between' },
      selectedLabelStyle: { fontSize: 12, color: colors.PRIMARY, fontWeight: '700' },
      unselectedLabelStyle: { fontSize: 12, color: colors.NAV_BAR_ICON_UNSELECTED, fontWeight: '600' },
      backgroundColor: colors.BACKGROUND,
      iconColor: colors.LOGO_COLOR,
      headerLeft: { color: colors.PRIMARY },
      headerRight: { color: colors.PRIMARY },
    },
    navigator: {
      backgroundColor: colors.BACKGROUND,
      tintColor: colors.PRIMARY,
      closeButtonColor: colors.PRIMARY,
      titleFontWeight: 'bold',
      iconColor: colors.LOGO_COLOR,
      headerBorder: colors.GREY_2,
      headerLeft: { color: colors.PRIMARY },
      headerRight: { color: colors.PRIMARY },
    },
    snackBar: {
      containingViewStyle: { backgroundColor: colors.PRIMARY },
      messageTextStyle: { color: colors.BACKGROUND },
      closeButtonTextStyle: { color: colors.BACKGROUND },
      prefixLabelStyle: { color: colors.DANGER },
    },
    modal: {
      backgroundColor: colors.BACKGROUND,
      stationLogoBackgroundColor: colors.BACKGROUND,
      stationLogoColor: colors.LOGO_COLOR,
      foregroundColor: colors.GREY_1,
      titleFontColor: colors.PRIMARY,
      bodyFontColor: colors.TEXT_COLOR,
      chipBtnContainer: { backgroundColor: colors.PRIMARY },
      chipBtnText: { color: colors.BACKGROUND },
      plainBtnText: { color: colors.PRIMARY },
    },
    tooltip: { backgroundColor: colors.TOOL_TIP_BACKGROUND, textColor: colors.TOOL_TIP_TEXT },
    switch: {
      trackColor: { true: colors.PRIMARY, false: colors.GREY_3 },
      thumbColor: { true: colors.PRIMARY, false: colors.GREY_3 },
      label: { color: colors.TEXT_COLOR, fontWeight: '600' },
    },
    buttons: {
      chip: { container: { backgroundColor: colors.CHIP_BACKGROUND }, text: { color: colors.CHIP_TEXT } },
    },
    dismissable: {
      containerBorderRadius: 10,
      dismissBtn: { color: colors.CTA_TEXT, textTransform: 'uppercase', fontWeight: 'bold', fontSize: 10 },
      ctaTextColor: colors.TEXT_COLOR,
      ctaBtnBgColor: colors.PRIMARY,
      ctaBtnTextColor: colors.BACKGROUND,
      dismissedText: { fontSize: 12, textAlign: 'center', fontWeight: '700', color: colors.PRIMARY },
    },
    expandableDrawer: {
      container: { backgroundColor: colors.EXPANDABLE_DRAWER_BACKGROUND },
      pullTab: { backgroundColor: colors.EXPANDABLE_DRAWER_PULL_TAB },
      background: { backgroundColor: colors.ALWAYS_BLACK },
    },
    errorScreen: {
      containerbackGroundColor: colors.BACKGROUND,
      titleText: { color: colors.DANGER },
      headerText: { color: colors.TEXT_COLOR },
      bodyText: { color: colors.TEXT_COLOR },
      retryText: { color: colors.TEXT_COLOR },
      orText: { color: colors.TEXT_COLOR },
      checkSettingsText: { color: colors.CTA_TEXT },
    },
    splashScreen: {
      backgroundColor: colors.BACKGROUND,
      foregroundColor: colors.PRIMARY,
      logoColor: colors.LOGO_COLOR,
    },
  }) satisfies StyleGroup
