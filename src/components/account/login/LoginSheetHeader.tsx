/*
 * Shows the close button, the title and the sentence with the two legal links above the sign-in
 * methods. Each link finds its address in the settings config by its key when it is pressed, while
 * closing is left to `onClose` of the parent.
 */
import { Pressable, Text, View } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { selectSettingsConfig, selectSettingsConfigValues, selectSiteSlug } from '@/config'
import { useAppSelector } from '@/data/hooks'
import {
  getSettingsConfigLinkByFfKey,
  resolveSettingsConfigLinkUrl,
  SETTINGS_LEGAL_LINK_FF_KEY,
} from '@/data/settings'
import { openUrl } from '@/platform/openUrl'

/**
 * Nested in the sentence as a `Text`, so that the link wraps with the words around it, which a
 * separate button would not do.
 */
function LegalLink({ title, ffKey }: { title: string; ffKey: string }) {
  const items = useAppSelector(selectSettingsConfig)
  const urls = useAppSelector(selectSettingsConfigValues)
  const open = () => {
    // The lookup takes two steps: the key selects the served link, and the site slug is then used
    // to resolve it to a URL. If that gives no URL, the press does nothing, and a failure to open
    // it is ignored.
    const served = getSettingsConfigLinkByFfKey(items, urls, ffKey)
    const url = resolveSettingsConfigLinkUrl(served, selectSiteSlug() ?? '')
    if (url) openUrl(url).catch(() => {})
  }
  return (
    <Text accessibilityRole="link" onPress={open} className="text-cta underline">
      {title}
    </Text>
  )
}

/** Title with the station's name, and links to the terms that the reader accepts by signing in. */
export const LoginSheetHeader = ({ stationId, onClose }: { stationId: string; onClose: () => void }) => (
  <View className="px-[34px] pt-12">
    <Pressable
      testID="LoginBottomSheet-close"
      accessibilityRole="button"
      accessibilityLabel="Close"
      hitSlop={12}
      onPress={onClose}
      className="absolute right-2 top-2 h-10 w-10 items-center justify-center"
    >
      <IonIcon name="close-outline" size={28} className="text-text" />
    </Pressable>
    <Text accessibilityRole="header" className="text-center text-2xl font-bold text-text">
      {`Agree & Join ${stationId}`}
    </Text>
    <Text className="mt-3 text-center text-sm leading-5 text-text">
      By continuing, I agree to the{' '}
      <LegalLink title="Terms & Conditions" ffKey={SETTINGS_LEGAL_LINK_FF_KEY.termsAndConditions} /> and
      acknowledge that I have read the{' '}
      <LegalLink title="Privacy Policy" ffKey={SETTINGS_LEGAL_LINK_FF_KEY.privacyPolicy} />
    </Text>
  </View>
)
