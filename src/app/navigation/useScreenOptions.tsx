import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { Text } from 'react-native'
import { BackButton, ExitButton, StationLogo, useStyles } from '@/components/headers'
import { ShortsToggle } from '@/components/shorts'
import { selectStationLogoImageUrl } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectNavigatorThemeConfig } from '@/data/theme'
import { navigate, navigationRef, SCREENS } from '@/navigation'

export type HeaderSettings = {
  /** A button that leads back on the left, or one that closes the screen on the right. */
  screen_type: 'back' | 'exit'
  /** The station's logo stands in its place when absent; an empty one leaves the place empty. */
  title?: string
  testID?: string
  accessibilityLabel?: string
  headerShadowVisible?: boolean
  /** The route, when its header offers the story shorts. */
  withShortsToggle?: string
}

/** The header has a margin of its own. */
const noMargin = { marginRight: 0 }

/** The browser's header has no margins of its own, unlike a phone's, which ignores these. */
const browserMargins = {
  headerLeftContainerStyle: { paddingStart: 16 },
  headerRightContainerStyle: { paddingEnd: 16 },
}

/** Gives the function that describes the header of a screen above the tabs. */
export function useScreenOptions() {
  const theme = useAppSelector(selectNavigatorThemeConfig)
  const logoUrl = useAppSelector(selectStationLogoImageUrl)
  const styles = useStyles(theme)

  return function getScreenOptions({
    screen_type,
    title,
    testID,
    accessibilityLabel,
    headerShadowVisible = true,
    withShortsToggle,
  }: HeaderSettings): NativeStackNavigationOptions {
    const common: NativeStackNavigationOptions = {
      ...browserMargins,
      // A phone's header would write the route's name beside the title drawn here.
      title: ' ',
      headerTitle: () =>
        title === undefined ? (
          <StationLogo url={logoUrl} color={styles.logo.color} />
        ) : (
          title !== '' && (
            <Text
              accessibilityRole="header"
              numberOfLines={1}
              adjustsFontSizeToFit
              style={styles.screenTitle}
            >
              {title}
            </Text>
          )
        ),
      headerTitleAlign: 'center',
      headerStyle: styles.headerStyle,
      headerShadowVisible,
      headerBackVisible: false,
    }
    if (screen_type === 'exit') {
      return {
        ...common,
        headerLeft: () => null,
        headerRight: () => <ExitButton navigation={navigationRef} testID={testID} />,
      }
    }
    return {
      ...common,
      headerLeft: () => <BackButton theme={theme} testID={testID} accessibilityLabel={accessibilityLabel} />,
      headerRight: () =>
        withShortsToggle && (
          <ShortsToggle
            screen={withShortsToggle}
            style={noMargin}
            onPress={() => navigate(SCREENS.NEWS_FEED)}
          />
        ),
      headerBackButtonDisplayMode: 'minimal',
      animation: 'none',
    }
  }
}
