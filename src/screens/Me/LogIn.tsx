import { useMemo, useState } from 'react'
import { Text, View } from 'react-native'
import { useSignInOrCreate } from '@/components/account'
import { useFreshAge } from '@/components/cards'
import { IonIcon } from '@/components/kit/icons'
import { useLines } from '@/components/kit/useLines'
import { selectAppleLoginFlag } from '@/config'
import { ActionSource } from '@/data/loginAnalytics'
import type { selectMeScreenStrings } from '@/data/strings'
import { displayGreeting } from './displayGreeting'
import { generateProfileStyles, type MeScreenTheme } from './MeScreen.styles'
import { ProfileLink } from './ProfileLink'

type LogInProps = { theme: MeScreenTheme; strings: ReturnType<typeof selectMeScreenStrings> }

/** Greets a signed-out reader and invites them to sign in. */
export function LogIn({ theme, strings }: LogInProps) {
  const styles = useMemo(() => generateProfileStyles(theme), [theme])
  const greeting = useFreshAge(displayGreeting)
  // Read the flag only once. If it changed later, the button could open something else just as the reader presses it.
  const [opensSheet] = useState(selectAppleLoginFlag)
  const signIn = useSignInOrCreate(ActionSource.meScreen, opensSheet)

  return (
    <View style={styles.container}>
      <IonIcon name="person-circle" size={115} accessibilityLabel="Profile Icon" style={styles.profileIcon} />
      <Text accessibilityRole="header" style={styles.bodyTextLine1}>{`${greeting}!`}</Text>
      <Text style={styles.bodyTextLine3}>
        {useLines(strings.signInOrCreateText, strings.signInExperienceText)}
      </Text>
      <ProfileLink title={strings.signInTextButtonText} styles={styles} onPress={signIn} />
    </View>
  )
}
