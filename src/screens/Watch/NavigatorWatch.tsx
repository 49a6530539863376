/*
 * Lays out the player and a swipeable tab for each configured section, side by side if the window
 * is wider than it is high. Each tab renders the same connected screen, which learns its section
 * from the route's parameters. The player is outside the tab navigator, so it stays mounted while
 * the reader changes sections. The context tells the screens whether the Watch tab itself is
 * focused, which they can't learn from their own focus.
 */
import { useIsFocused } from '@react-navigation/native'
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs'
import { useMemo } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TopTabLabel } from '@/components/kit/TopTabLabel'
import { ConnectedWatchVideoPlayer } from '@/components/watch'
import { selectWatchSections } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectLanguageCode } from '@/data/strings'
import { selectWatchNavTheme } from '@/data/theme'
import { getDisplayName, isLiveSection, selectWatchIsLive, type WatchSection } from '@/data/watch'
import { sectionRouter } from '@/navigation'
import { ignoreClickAfterDrag, disableOutsideWindow } from '@/platform/page'
import { Locators } from '@/theme/Locators'
import { generateWatchNavStyles } from './NavigatorWatch.styles'
import { WatchNavigatorFocusedContext } from './WatchNavigatorFocusedContext'
import { ConnectedWatchScreen } from './WatchScreen.connector'

/**
 * The parameters of each route are the section itself, which `initialParams` supplies below.
 */
const Tab = createMaterialTopTabNavigator<Record<string, WatchSection>>()

/** Share of the window's width that the player takes in a wide window. */
const PLAYER_SHARE = 0.55

/** The Watch tab: a player, and a list of videos for each section. */
export function NavigatorWatch() {
  const sections = useAppSelector(selectWatchSections)
  const theme = useAppSelector(selectWatchNavTheme)
  const languageCode = useAppSelector(selectLanguageCode)
  const isLive = useAppSelector(selectWatchIsLive)
  // Read outside the section navigator, so this is the focus of the whole Watch tab. The same hook
  // inside a section's screen also depends on the selected section.
  const isFocused = useIsFocused()
  const { width, height } = useWindowDimensions()
  // In a window of 800 by 400, the player is 440 wide and the list fills the rest. In one of 400
  // by 800, the player takes the full 400 and the list is below it.
  const isWide = width > height
  const { bottom: coveredEnd } = useSafeAreaInsets()
  // The bottom inset raises the minimum height of the list area, so an inset of 34 gives 114 and
  // leaves 80 uncovered.
  const styles = useMemo(() => generateWatchNavStyles(theme, coveredEnd), [theme, coveredEnd])

  return (
    <View style={[styles.screen, isWide && styles.wideScreen]}>
      <ConnectedWatchVideoPlayer width={isWide ? width * PLAYER_SHARE : width} />
      <WatchNavigatorFocusedContext value={isFocused}>
        <View style={[styles.sections, !isWide && styles.sectionsBelow]}>
          <Tab.Navigator
            UNSTABLE_router={sectionRouter}
            screenLayout={({ children }) => (
              <View ref={disableOutsideWindow} style={{ flex: 1 }}>
                {children}
              </View>
            )}
            screenListeners={{ swipeEnd: ignoreClickAfterDrag }}
            screenOptions={{
              lazy: true,
              lazyPreloadDistance: 1,
              tabBarScrollEnabled: true,
              // No indicator is drawn, because each label receives the border colours for its
              // focused and unfocused state.
              tabBarIndicator: () => null,
              tabBarItemStyle: styles.tab,
              tabBarStyle: styles.tabStrip,
              sceneStyle: styles.scene,
            }}
          >
            {sections.map((section, at) => {
              // The name identifies the route and must be unique among the sections. The display
              // name depends on the language, so it is used for texts only.
              const { name } = section
              const displayName = getDisplayName(section, languageCode)
              // The live section is mounted at once, even if another section is open, because its
              // screen polls for broadcasts while the Watch tab is focused. The others wait until
              // they are selected or next to the selected tab.
              return (
                <Tab.Screen
                  key={name}
                  name={name}
                  component={ConnectedWatchScreen}
                  initialParams={section}
                  options={{
                    lazy: !isLiveSection(name),
                    tabBarAccessibilityLabel: displayName,
                    tabBarButtonTestID: Locators.WatchScreen,
                    tabBarLabel: ({ focused }) => (
                      <TopTabLabel
                        text={displayName}
                        focused={focused}
                        textStyle={styles.label}
                        isFirstSection={at === 0}
                        isLastSection={at === sections.length - 1}
                        focusBorderColor={theme.focusTabBorderColor}
                        unFocusedBorderColor={theme.tabBorderColor}
                        showLiveIndicator={isLiveSection(name)}
                        isLive={isLive}
                        theme={theme.isLiveIndicator}
                      />
                    ),
                  }}
                />
              )
            })}
          </Tab.Navigator>
        </View>
      </WatchNavigatorFocusedContext>
    </View>
  )
}
