/*
 * Looks up the icon and label of one provider and builds the texts around them, so that 'google'
 * and "KPAL" give "Sign in to KPAL with Google". The station's image is added if there is one.
 */
import { Text, View } from 'react-native'
import { BrakmontImage, fallbackImages } from '@/components/kit/BrakmontImage'
import { IonIcon } from '@/components/kit/icons'
import { LoginType } from './LoginType'

const providers = {
  [LoginType.Apple]: { icon: 'logo-apple', label: 'Apple' },
  [LoginType.Google]: { icon: 'logo-google', label: 'Google' },
  [LoginType.Facebook]: { icon: 'logo-facebook', label: 'Facebook' },
} as const

type LoginGeneralDrawerProps = {
  /**
   * Excludes `All`, which has no entry in the table. A caller has to rule it out first, as
   * `LoginBottomSheet` does with its condition.
   */
  loginType: keyof typeof providers
  /** Station id in upper case. */
  stationId: string
}

/** Content of the sign-in sheet for a single provider. Empty for Apple, whose sign-in Android does not support. */
export function LoginGeneralDrawer({ loginType, stationId }: LoginGeneralDrawerProps) {
  if (loginType === LoginType.Apple) return null
  const { icon, label } = providers[loginType]
  // The keys are matched exactly, hence the upper-case id. A station without an entry gives
  // undefined, and the image is left out.
  const fallbackImage = fallbackImages[stationId]

  return (
    <View className="items-center pb-4">
      <View className="min-h-11 flex-row items-center gap-2 self-stretch border-b border-border px-4">
        <IonIcon name={icon} size={20} className="text-text" />
        <Text className="shrink text-text">{`Sign in to ${stationId} with ${label}`}</Text>
      </View>
      {fallbackImage !== undefined && (
        <BrakmontImage uri={fallbackImage} className="my-5 h-[53px] w-[53px] rounded-[13px]" />
      )}
      <Text className="px-[34px] text-center text-text">
        {`Sign in or create a ${stationId} account using your `}
        <Text className="font-bold">{label}</Text> account
      </Text>
      <Text className="py-4 text-text">Google button placeholder</Text>
    </View>
  )
}
