import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { Text } from 'react-native'
import { BackButton, ExitButton, StationLogo, useHeaderStyles } from '@/components/headers'
import { ShortsToggle } from '@/components/shorts'
import { selectStationLogoImageUrl } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectNavigatorThemeConfig } from '@/data/theme'
import { navigate, navigationRef, SCREENS } from '@/navigation'

export type HeaderSettings = {
  /** "back" shows a back button on the left, "exit" a close button on the right. */
  screen_type: 'back' | 'exit'
  /** Undefined shows the station's logo instead. An empty string shows nothing. */
  title?: string
  testID?: string
  accessibilityLabel?: string
  headerShadowVisible?: boolean
  /** If set, the header shows the switch between story shorts and lists. The value is the name of the route. */
  withShortsToggle?: string
}

/** Removes the margin of `ShortsToggle`, which would add to the margin of the header. */
const noMargin = { marginRight: 0 }

/** Margins of the header in a browser. Native headers have their own margins and ignore these. */
const browserMargins = {
  headerLeftContainerStyle: { paddingStart: 16 },
  headerRightContainerStyle: { paddingEnd: 16 },
}

/** Returns a function that creates the header options of a screen that covers the tabs. */
export function useScreenOptions() {
  const theme = useAppSelector(selectNavigatorThemeConfig)
  const logoUrl = useAppSelector(selectStationLogoImageUrl)
  const styles = useHeaderStyles(theme)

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
      // Otherwise, native headers show the route's name beside the title rendered here.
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
