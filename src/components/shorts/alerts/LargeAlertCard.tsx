/*
 * Lays out one alert as a column of picture, title and optional link. One call turns the alert
 * into the link data and two press handlers: the picture and the title share the first, so a press
 * on either does the same, and the link row uses the second.
 */
import { Text, TouchableOpacity, View } from 'react-native'
import { generalAlertLinks } from '@/components/alerts'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { IonIcon } from '@/components/kit/icons'
import type { Alert } from '@/data/alerts'
import { ShortsClickSection } from '@/services/analytics'

/** An alert with a wide picture, for a page that holds one or two. */
export function LargeAlertCard({ alertData }: { alertData: Alert }) {
  const { image, title, deepLink } = alertData
  // Without a `linkUrl`, the card ends after the title, whatever `linkText` holds.
  const { linkText, linkUrl, openAlert, openSecondary } = generalAlertLinks(
    alertData,
    ShortsClickSection.Shorts,
  )
  // A press dims the picture or title to half if there is a deep link; at 1 it has no visible
  // effect.
  const pressedOpacity = deepLink ? 0.5 : 1
  return (
    <View className="gap-3 px-4 pb-6" testID="shorts-general-alert-large-card">
      <TouchableOpacity activeOpacity={pressedOpacity} onPress={openAlert}>
        <BrakmontImage
          uri={image.uri}
          className="h-[175px] w-full rounded-xl"
          testID="shorts-general-alert-image"
        />
      </TouchableOpacity>
      <TouchableOpacity activeOpacity={pressedOpacity} hitSlop={8} onPress={openAlert}>
        <Text className="text-base font-bold text-text" numberOfLines={2}>
          {title}
        </Text>
      </TouchableOpacity>
      {linkUrl && (
        <TouchableOpacity
          accessibilityRole="link"
          hitSlop={8}
          className="flex-row items-center"
          testID="shorts-general-alert-cta-pressable"
          onPress={openSecondary}
        >
          <Text className="text-sm/6 font-bold uppercase text-cta">{linkText}</Text>
          <IonIcon name="chevron-forward" size={16} className="text-cta" />
        </TouchableOpacity>
      )}
    </View>
  )
}
