/*
 * Lays out the Me tab as one scrolling page: a profile block at the top, if the station offers
 * accounts, and a column of link rows below. Two flags and the login state decide which parts
 * appear. Presses leave through the callbacks in the props, so this component neither navigates
 * nor signs out by itself.
 */
import { useScrollToTop } from '@react-navigation/native'
import { useMemo, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AccountRow } from '@/components/account'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import type { selectMeScreenAssets } from '@/config'
import type { UserAccount } from '@/data/profile'
import type { selectMeScreenStrings } from '@/data/strings'
import { SCREENS } from '@/navigation'
import { Locators } from '@/theme/Locators'
import { LoggedIn } from './LoggedIn'
import { LogIn } from './LogIn'
import { generateMeScreenStyles, type MeScreenTheme } from './MeScreen.styles'

/**
 * The screens that this tab may open. Typing `open` with this union makes the compiler reject a
 * row that leads elsewhere.
 */
type Target =
  | typeof SCREENS.EDIT_PROFILE
  | typeof SCREENS.MANAGE_ACCOUNT
  | typeof SCREENS.SETTINGS
  | typeof SCREENS.HELP_SUPPORT
  | typeof SCREENS.SETTINGS_COPYRIGHT_POLICY

type MeScreenProps = {
  theme: MeScreenTheme
  strings: ReturnType<typeof selectMeScreenStrings>
  assets: ReturnType<typeof selectMeScreenAssets>
  /** Whether the station offers reader accounts. */
  ffUserRegistration: boolean
  /**
   * Shows the privacy choices row. It doesn't depend on the account, so signed-out readers get the
   * row too.
   */
  ffEnableKetch: boolean
  isLoggedIn: boolean
  /**
   * Can still be undefined while `isLoggedIn` is true, so don't use it to tell whether the reader
   * is signed in.
   */
  account?: UserAccount
  open: (screen: Target) => void
  showPrivacyChoices: () => void
  /**
   * Rejects if the sign-out fails for another reason than the reader closing its page. The row
   * below receives the promise, so keep returning it.
   */
  signOut: () => Promise<void>
}

/** The Me tab: the reader's profile, and links to all settings. */
export function MeScreen({
  theme,
  strings,
  assets,
  ffUserRegistration,
  ffEnableKetch,
  isLoggedIn,
  account,
  open,
  showPrivacyChoices,
  signOut,
}: MeScreenProps) {
  const styles = useMemo(() => generateMeScreenStyles(theme), [theme])
  const scrollView = useRef<ScrollView>(null)
  // Pressing the tab again while it is open scrolls the page back to the top.
  useScrollToTop(scrollView)
  // The inset goes into the content's padding, not the page's style, so the background still
  // reaches the screen's edge while the last row can scroll clear of it.
  const { bottom: paddingBottom } = useSafeAreaInsets()
  // Both conditions count. With the flag off, a reader who is still logged in sees neither profile
  // block, nor the rows to manage the account and sign out. With the flag on and no login, LogIn
  // appears instead.
  const hasAccount = ffUserRegistration && isLoggedIn

  // Gives the rows one look. The URL is the icon's key, so a changed URL mounts a new image
  // instead of updating the old one.
  const row = (title: string, iconUrl: string, onPress: () => unknown, testID?: string) => (
    <AccountRow
      title={title}
      theme={theme}
      icon={<CacheableSvgImage key={iconUrl} url={iconUrl} style={styles.leftIcon} />}
      testID={testID}
      onPress={onPress}
    />
  )

  return (
    <ScrollView
      ref={scrollView}
      testID={Locators.MeScreen}
      style={styles.scrollView}
      contentContainerStyle={{ paddingBottom }}
    >
      {hasAccount && (
        <LoggedIn theme={theme} account={account} editProfile={() => open(SCREENS.EDIT_PROFILE)} />
      )}
      {ffUserRegistration && !isLoggedIn && <LogIn theme={theme} strings={strings} />}
      <View style={styles.container}>
        {hasAccount &&
          row(
            strings.manageAccountText,
            assets.manageAccountSvg,
            () => open(SCREENS.MANAGE_ACCOUNT),
            Locators.MeScreenIcon,
          )}
        {row(
          strings.settingsText,
          assets.settingsSvg,
          () => open(SCREENS.SETTINGS),
          Locators.MeScreenAppSettingsButton,
        )}
        {row(
          strings.helpSupportButtonText,
          assets.helpSvg,
          () => open(SCREENS.HELP_SUPPORT),
          Locators.MeScreenHelpAndSupportButton,
        )}
        {ffEnableKetch && row(strings.privacyChoicesButtonText, assets.privacyChoicesSvg, showPrivacyChoices)}
        {row(
          strings.legalNoticeText,
          assets.policySvg,
          () => open(SCREENS.SETTINGS_COPYRIGHT_POLICY),
          Locators.MeScreenLegalButton,
        )}
        {hasAccount && row(strings.signOutButtonText, assets.signOutSvg, signOut)}
      </View>
    </ScrollView>
  )
}
