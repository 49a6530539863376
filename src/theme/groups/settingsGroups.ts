import type { ThemeColors } from '../colorSchemes'
import type { StyleGroup } from '../StyleGroup'

/** Styles of the settings, the help and the developer tools. */
export const settingsGroups = (colors: ThemeColors) =>
  ({
    settingsScreen: {
      backgroundColor: colors.BACKGROUND,
      settingsTitle: { color: colors.PRIMARY },
      settingsSection: {
        container: {
          backgroundColor: colors.BACKGROUND,
          borderWidth: 1,
          borderColor: colors.GREY_1,
          borderRadius: 20,
        },
        title: { color: colors.TEXT_COLOR },
      },
      settingsSectionField: { description: { color: colors.TEXT_COLOR } },
      settingsToggleLabel: { color: colors.PRIMARY },
      settingsButton: {
        container: { backgroundColor: colors.PRIMARY },
        title: { color: colors.WHITE },
        icon: { color: colors.TEXT_COLOR },
      },
      settingControlGroup: { label: { color: colors.TEXT_COLOR }, text: { color: colors.ALWAYS_BLACK } },
      versionText: { color: colors.TEXT_COLOR },
    },
    settingsCopyrightScreen: {
      settingsButton: {
        container: {
          backgroundColor: colors.BACKGROUND,
          borderWidth: 1,
          borderColor: colors.GREY_1,
          flexDirection: 'row',
          borderRadius: 100,
          display: 'flex',
          justifyContent: 'space-between',
          alignItems: 'center',
          marginBottom: 16,
        },
        title: {
          color: colors.TEXT_COLOR,
          fontSize: 16,
          letterSpacing: 0,
          lineHeight: 19,
          fontWeight: 'normal',
          paddingTop: 8,
          paddingBottom: 8,
          paddingLeft: 15,
        },
        icon: { color: colors.PRIMARY, paddingHorizontal: 10 },
      },
      container: { backgroundColor: colors.BACKGROUND },
      settingsCopyrightTitle: { color: colors.PRIMARY },
      versionText: { color: colors.GREY_3 },
    },
    helpSupportScreen: {
      container: {
        backgroundColor: colors.BACKGROUND,
        borderTopColor: colors.GREY_2,
        borderBottomColor: colors.GREY_1,
      },
      button: { backgroundColor: colors.BACKGROUND, borderColor: colors.GREY_1 },
      text: { color: colors.TEXT_COLOR },
      rightIcon: { color: colors.PRIMARY },
    },
    debugScreen: {
      controlGroup: {
        display: 'flex',
        flexDirection: 'row',
        paddingVertical: 10,
        backgroundColor: colors.BACKGROUND,
        color: colors.TEXT_COLOR,
      },
      controlGroupForTextInput: { flexDirection: 'column' },
      controlDescription: {
        flexGrow: 6,
        display: 'flex',
        justifyContent: 'center',
        alignContent: 'center',
        marginLeft: 10,
      },
      controlInput: {
        flexGrow: 1,
        display: 'flex',
        flexDirection: 'row',
        justifyContent: 'center',
        alignContent: 'center',
      },
      controlLabel: {
        fontSize: 20,
        color: colors.TEXT_COLOR,
        backgroundColor: colors.BACKGROUND,
        marginVertical: 5,
      },
      picker: { marginTop: 0, width: '100%' },
      textInput: {
        flex: 1,
        paddingTop: 10,
        paddingBottom: 5,
        paddingHorizontal: 3,
        borderBottomWidth: 1,
        marginLeft: 10,
        marginRight: 10,
        backgroundColor: colors.BACKGROUND,
      },
    },
    electionScreen: { container: { backgroundColor: colors.BACKGROUND } },
  }) satisfies StyleGroup
