import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs'
import { useDeferredValue, useMemo } from 'react'
import { View } from 'react-native'
import { TopTabLabel } from '@/components/kit/TopTabLabel'
import { selectTopNavBar } from '@/config'
import { selectFormattedTeasers } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import { selectTopNavBarTheme } from '@/data/theme'
import type { NewsTabParams } from '@/navigation'
import { ignoreClickAfterDrag, disableOutsideWindow } from '@/platform/page'
import { ConnectedFeedScreen } from '@/screens/Feed'
import { generateTopTabStyles } from './FeedTabNavigator.styles'
import { newsTabRouter } from './newsTabRouter'
import { screenLayout } from './screenLayout'

const Tab = createMaterialTopTabNavigator<NewsTabParams>()

/** The news as lists: a row of section tabs, each with its own feed. */
export function FeedTabNavigator() {
  const { sections } = useAppSelector(selectTopNavBar)
  const theme = useAppSelector(selectTopNavBarTheme)
  const styles = useMemo(() => generateTopTabStyles(theme), [theme])
  const hasStories = useAppSelector((state) => selectFormattedTeasers(state, sections[0]!.section).length > 0)
  // Render the sections beside the selected one only after the first stories are visible.
  const neighbours = useDeferredValue(hasStories ? 1 : 0)

  return (
    <Tab.Navigator
      UNSTABLE_router={newsTabRouter}
      screenLayout={({ children }) => (
        <View ref={disableOutsideWindow} style={{ flex: 1 }}>
          {screenLayout({ children })}
        </View>
      )}
      screenListeners={({ navigation, route }) => ({
        swipeEnd: ignoreClickAfterDrag,
        // A busy device can report a short press as a long one, so a long press also opens the section.
        tabLongPress: () => navigation.navigate(route.name),
      })}
      screenOptions={{
        lazy: true,
        lazyPreloadDistance: neighbours,
        tabBarScrollEnabled: true,
        tabBarIndicator: () => null,
        tabBarItemStyle: styles.tabStyle,
        tabBarStyle: styles.tabBarContainerStyle,
        sceneStyle: styles.sceneContainerStyle,
      }}
    >
      {sections.map((section, at) => (
        <Tab.Screen
          key={section.path}
          // Resets the screen when another section gets this title.
          navigationKey={section.path}
          name={section.title}
          component={ConnectedFeedScreen}
          initialParams={section}
          options={{
            tabBarAccessibilityLabel: section.title,
            tabBarButtonTestID: section.title,
            tabBarLabel: ({ focused }) => (
              <TopTabLabel
                text={section.title}
                focused={focused}
                textStyle={styles.labelTextStyle}
                isFirstSection={at === 0}
                isLastSection={at === sections.length - 1}
                focusBorderColor={theme.focusTabBorderColor}
                unFocusedBorderColor={theme.tabBorderColor}
              />
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  )
}
