import { Pressable, StyleSheet, Text, View } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { SectionHeading } from '@/components/weather'
import { selectFfHelpfulWeatherLinks } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { openUrl } from '@/platform/openUrl'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'

/** Title of the link whose URL must end with the zip code. */
const LINK_WITH_ZIP = 'NATIONAL ALLERGY LEVELS'

/** At a larger scale, the word "THUNDERSTORM" would break on a small phone. */
const MAX_FONT_SCALE = 1.8

type HelpfulLinksProps = {
  zipCode: string
  heading: string
  theme: ApplicationTheme['weatherScreen']['helpfulWeatherLinks']
}

/** Links to other websites, which open in the system's browser. */
export function HelpfulLinks({ zipCode, heading, theme }: HelpfulLinksProps) {
  const links = useAppSelector(selectFfHelpfulWeatherLinks)
  return (
    <View style={styles.block} testID={Locators.HelpfulWeatherLinks}>
      <SectionHeading testID="helpfulWeatherLinks">{heading}</SectionHeading>
      {links.map(({ title, url }) => (
        <Pressable
          key={title}
          accessibilityRole="link"
          style={styles.link}
          // If no app can open the URL, ignore the press.
          onPress={() => openUrl(title === LINK_WITH_ZIP ? url + zipCode : url).catch(() => {})}
        >
          <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={[styles.title, theme]}>
            {title}
          </Text>
          <IonIcon name="open-outline" size={18} color={theme.color} />
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 16 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    minHeight: 44,
    paddingVertical: 6,
    marginHorizontal: 16,
  },
  title: { flexShrink: 1, fontSize: 16, fontWeight: '600' },
})
