/*
 * Shows an introduction with a heading, a picture and a short instruction, and offers two ways
 * out: the close icon and the button below the text. Both run the same function, which opens the
 * main screen. The colours come from the theme in the store. The content scrolls if it is higher
 * than the screen.
 */
import { ScrollView, StyleSheet, Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { Button } from '@/components/kit/buttons'
import { IonIcon } from '@/components/kit/icons'
import { useLines } from '@/components/kit/useLines'
import { useAppSelector } from '@/data/hooks'
import { selectTheme } from '@/data/theme'
import { SCREENS, useAppNavigation } from '@/navigation'
import picture from './image.png'

/** Introduces the widget that the reader can add to the device's home screen. Shown only once. */
export function WidgetOnBoarding() {
  const { container, iconColor, textColor: color } = useAppSelector(selectTheme).widgetOnBoardingScreen
  // The insets are added to fixed paddings, which keeps the content clear of the system bars: with
  // a top inset of 24, it starts at 40.
  const { top, bottom } = useSafeAreaInsets()
  const navigation = useAppNavigation()
  // `replace` removes this screen from the navigation stack, so going back from the main screen
  // does not return to it.
  const openApp = () => navigation.replace(SCREENS.MAIN)

  return (
    <ScrollView
      style={container}
      contentContainerStyle={[styles.content, { paddingTop: top + 16, paddingBottom: bottom + 32 }]}
    >
      <Button
        navButton
        containerStyle={styles.close}
        icon={<IonIcon name="close" size={32} color={iconColor} />}
        accessibilityLabel="Close"
        hitSlop={8}
        onPress={openApp}
        testID="widget-onboarding-close"
      />
      <Text accessibilityRole="header" style={[styles.heading, { color }]}>
        {useLines('Stay Informed with', 'the Top Stories Widget!')}
      </Text>
      <BrakmontImage uri={picture} contentFit="contain" style={styles.image} />
      <Text style={[styles.explanation, { color }]}>
        {useLines(
          'Press and hold on your home screen to',
          'find and add the Top Stories widget for',
          'quick news updates.',
        )}
      </Text>
      <Button authentication title="Got it" containerStyle={styles.button} onPress={openApp} />
    </ScrollView>
  )
}

/**
 * `flexGrow: 1` makes the content at least as high as the scroll view. Without it, there would be
 * no free space for the automatic margins to share.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: 28, paddingHorizontal: 8 },
  close: { alignSelf: 'flex-end', marginRight: 8 },
  // Together with the button's `marginBottom`, this centres the content vertically.
  heading: { marginTop: 'auto', fontSize: 26, lineHeight: 34, fontWeight: '700', textAlign: 'center' },
  image: { width: 284, aspectRatio: 569 / 490 },
  button: { marginBottom: 'auto' },
  explanation: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
})
