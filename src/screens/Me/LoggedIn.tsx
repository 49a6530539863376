/*
 * Builds the profile block for a signed-in reader out of the account that the parent passes down.
 * It renders straight away, even while the account is still undefined, and the picture and texts
 * fill in once it arrives. Its styles come from the same generator as those of LogIn, so both
 * blocks share one look.
 */
import { useMemo } from 'react'
import { Text, View } from 'react-native'
import { useFreshAge } from '@/components/cards'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import type { UserAccount } from '@/data/profile'
import { displayGreeting } from './displayGreeting'
import { isoToLongDate } from './isoToLongDate'
import { generateProfileStyles, type MeScreenTheme } from './MeScreen.styles'
import { ProfileLink } from './ProfileLink'

type LoggedInProps = {
  theme: MeScreenTheme
  /** Undefined until the account has loaded. */
  account?: UserAccount
  editProfile: () => void
}

/** Greets the signed-in reader and shows the profile. */
export function LoggedIn({ theme, account, editProfile }: LoggedInProps) {
  const styles = useMemo(() => generateProfileStyles(theme), [theme])
  const greeting = useFreshAge(displayGreeting)
  // The defaults cover a missing account and missing metadata alike. With `first` as "Ann" the
  // header reads "Good Morning, Ann!", and without it just "Good Morning!".
  const { first = '', nickname = '' } = account?.user_metadata ?? {}
  // An empty date gives an empty string, and the `&&` below then drops the words "Member since"
  // too.
  const memberSince = isoToLongDate(account?.created_at ?? '')

  return (
    <View style={styles.container}>
      <BrakmontImage uri={account?.picture} style={styles.loggedInGravatar} />
      <Text accessibilityRole="header" style={styles.bodyTextLine1}>
        {first ? `${greeting}, ${first}!` : `${greeting}!`}
      </Text>
      <Text style={styles.bodyTextLine2}>{nickname}</Text>
      <Text style={styles.bodyTextLine3}>{memberSince && `Member since ${memberSince}`}</Text>
      <ProfileLink title="Edit Profile" styles={styles} onPress={editProfile} />
    </View>
  )
}
