/*
 * Draws the welcome page: the station's logo, a list of benefits, and buttons to sign in or skip.
 * It neither navigates nor reads the store, but passes presses on to the `signIn` and `skip`
 * props. Sign-in goes through `useRequestPress` first, whereas skipping calls its prop directly.
 */
import { useMemo } from 'react'
import { ScrollView, Text, View } from 'react-native'
import { useRequestPress } from '@/components/account'
import { Button } from '@/components/kit/buttons'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { IonIcon } from '@/components/kit/icons'
import { testProps } from '@/components/kit/testProps'
import { useLines } from '@/components/kit/useLines'
import { Locators } from '@/theme/Locators'
import {
  generateAuthenticationStartStyles,
  type AuthenticationStartTheme,
} from './AuthenticationStartScreen.styles'

/**
 * Each text is also the React key of its row, so no two may be equal.
 */
const BENEFITS = [
  'Engage with online communities',
  'Claim a unique screen name',
  'Sign up to receive daily Newsletters',
]
const CHECK_MARK_COLOR = '#1E9E0F'

type AuthenticationStartScreenProps = {
  theme: AuthenticationStartTheme
  /** URL of the station's logo. */
  stationGraphic: string
  signIn: () => Promise<void>
  skip: () => void
}

/** Invites a new reader to sign in, before the news is shown. */
export function AuthenticationStartScreen({
  theme,
  stationGraphic,
  signIn,
  skip,
}: AuthenticationStartScreenProps) {
  // Builds the styles again only when the theme object changes, not on every render.
  const styles = useMemo(() => generateAuthenticationStartStyles(theme), [theme])
  const [pressSignIn] = useRequestPress(signIn)

  // Without a logo URL, the image is left out. `!!` turns an empty URL into false, since React
  // Native accepts strings only inside `Text`. The URL is also the image's `key`, so a new URL
  // mounts a new image instead of updating the old one.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text
        {...testProps(Locators.RegistrationPromptWelcomeMessage)}
        accessibilityRole="header"
        style={styles.title}
      >
        Welcome to
      </Text>
      {!!stationGraphic && (
        <CacheableSvgImage key={stationGraphic} url={stationGraphic} style={styles.logo} />
      )}
      <Text style={styles.lines}>
        {useLines('Sign in or create an account', 'to access these benefits:')}
      </Text>
      <View style={styles.benefits}>
        {BENEFITS.map((benefit) => (
          <View key={benefit} style={styles.benefit}>
            <IonIcon name="checkmark-sharp" size={22} color={CHECK_MARK_COLOR} />
            <Text style={styles.benefitText}>{benefit}</Text>
          </View>
        ))}
      </View>
      <Button
        authentication
        {...testProps(Locators.RegistrationPromptSignInButton)}
        title="Sign In or Create Account"
        onPress={pressSignIn}
      />
      <Button
        linkButton
        {...testProps(Locators.RegistrationPromptSkipButton)}
        title="Skip"
        containerStyle={styles.skip}
        textStyle={styles.skipText}
        onPress={skip}
      />
    </ScrollView>
  )
}
