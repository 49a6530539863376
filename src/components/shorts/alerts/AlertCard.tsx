/*
 * Draws one general alert as a card with an image, a title and an optional second link, in one of
 * two looks. The exported cards hand their alert to one shared component together with a table of
 * class names, sizes and test IDs, so both looks have the same structure and the same press
 * behaviour. The handlers and the second link come from `getGeneralAlertLinks`, which is told that
 * the clicks belong to the Shorts section.
 */
import { Text, TouchableOpacity, View } from 'react-native'
import { getGeneralAlertLinks } from '@/components/alerts'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { IonIcon } from '@/components/kit/icons'
import type { Alert } from '@/data/alerts'
import { ShortsClickSection } from '@/services/analytics'

type AlertCardProps = { alertData: Alert }

/**
 * Column layout. The title is cut after two lines, and the card itself may shrink too, which lets
 * the image give up height.
 */
const LARGE = {
  card: 'shrink gap-3 px-4 pb-6',
  // Shrinks on a small page to leave room for the text.
  image: 'h-[175px] shrink rounded-xl',
  texts: 'gap-3',
  title: 'font-bold',
  titleLines: 2,
  link: 'self-start',
  linkText: 'text-sm/6',
  chevronSize: 16,
  cardID: 'shorts-general-alert-large-card',
  testID: 'shorts-general-alert',
}

/**
 * Row layout. The type forces each key of `LARGE` to be present here, since the card reads them
 * without fallbacks. In `titleLines`, 0 means no limit, so long titles wrap in full.
 */
const COMPACT: typeof LARGE = {
  card: 'flex-row gap-3 border-b border-feedlistBackground p-4',
  image: 'h-24 w-24 rounded-md',
  texts: 'flex-1 justify-between gap-2',
  title: 'font-semibold',
  titleLines: 0,
  link: 'self-end',
  linkText: 'text-[10px] tracking-wider',
  chevronSize: 12,
  cardID: 'shorts-general-alert-compact-card',
  testID: 'shorts-general-alert-compact',
}

function AlertCard({ alertData, look }: AlertCardProps & { look: typeof LARGE }) {
  const { image, title, deepLink } = alertData
  const { secondaryLinkText, secondaryLinkUrl, handleAlertPress, handleSecondaryLinkPress } =
    getGeneralAlertLinks(alertData, ShortsClickSection.Shorts)
  // An alert without a deep link keeps full opacity when pressed, so it does not look like a link.
  // The title's link role follows the same condition.
  const pressedOpacity = deepLink ? 0.5 : 1
  return (
    <View className={look.card} testID={look.cardID}>
      <TouchableOpacity
        // Hidden from keyboards and screen readers, because a press of the title does the same.
        focusable={false}
        accessible={false}
        activeOpacity={pressedOpacity}
        className={`overflow-hidden ${look.image}`}
        testID={`${look.testID}-image-pressable`}
        onPress={handleAlertPress}
      >
        <BrakmontImage uri={image.uri} className="h-full w-full" testID={`${look.testID}-image`} />
      </TouchableOpacity>
      <View className={look.texts}>
        <TouchableOpacity
          accessibilityRole={deepLink ? 'link' : undefined}
          activeOpacity={pressedOpacity}
          hitSlop={8}
          testID="shorts-general-alert-title-pressable"
          onPress={handleAlertPress}
        >
          <Text className={`text-base text-text ${look.title}`} numberOfLines={look.titleLines}>
            {title}
          </Text>
        </TouchableOpacity>
        {secondaryLinkUrl && (
          <TouchableOpacity
            accessibilityRole="link"
            hitSlop={8}
            className={`flex-row items-center ${look.link}`}
            testID={`${look.testID}-cta-pressable`}
            onPress={handleSecondaryLinkPress}
          >
            <Text className={`font-bold uppercase text-cta ${look.linkText}`}>{secondaryLinkText}</Text>
            <IonIcon name="chevron-forward" size={look.chevronSize} className="text-cta" />
          </TouchableOpacity>
        )}
      </View>
    </View>
  )
}

/** Alert with a wide image, for a page with one or two alerts. */
export const LargeAlertCard = (props: AlertCardProps) => <AlertCard {...props} look={LARGE} />

/** Alert as a compact row, for a page with more than two alerts. */
export const CompactAlertCard = (props: AlertCardProps) => <AlertCard {...props} look={COMPACT} />
