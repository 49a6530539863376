/*
 * Renders the main screen: a tab navigator built from the remote configuration, together with an
 * invitation card, the alerts drawer and a hint. The card reports its height to the screen, which
 * adds the height of the alerts and passes the sum to the memoized `Tabs` as the inset for the
 * content of each tab. In the other direction, the tab bar measures itself and dispatches its
 * height to the store. `Tabs` reads the theme, live status and sign-in state through its own
 * hooks, so it can render again without its parent.
 */
import { BottomTabBar, createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { getHeaderTitle, Header } from '@react-navigation/elements'
import { getFocusedRouteNameFromRoute } from '@react-navigation/native'
import { memo, useMemo, useState } from 'react'
import { Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ALERTS_HEIGHT, AlertsDrawer, BelowAlerts } from '@/components/alerts'
import { BackButton, HeaderTabBtn, StationLogo } from '@/components/headers'
import { BottomInsetProvider } from '@/components/kit/BottomInsetProvider'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { InFront } from '@/components/kit/InFront'
import { NotificationsOptInCard, OptInCardOffset } from '@/components/notifications'
import { ShortsToggle } from '@/components/shorts'
import { VideoShortsBottomNavTooltip } from '@/components/shorts/tooltips'
import { selectPropertyConfigId, selectSettingIcon, selectStationLogoImageUrl } from '@/config'
import { selectHideAlertsDrawer, useAlerts } from '@/data/alerts'
import { setBottomTabBarHeight } from '@/data/app'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectNewsTabHasShorts } from '@/data/shorts'
import {
  selectAppBackground,
  selectNavigatorBottomTabThemeConfig,
  selectNavigatorThemeConfig,
  useDarkmode,
} from '@/data/theme'
import { useIsLoggedIn } from '@/data/user'
import { LIVE_VIDEO_STATUS_POLL_INTERVAL_MS, useGetIsLiveQuery } from '@/data/video'
import { SCREENS, useAppNavigation, type BottomTabParams } from '@/navigation'
import { getIconUrl, useBottomTabs, VideoShorts, type BottomTab } from './bottomTabs'
import { MainTabBarButton } from './MainTabBarButton'
import { generateTabBarStyles, SVG_DIM } from './NavigatorBottomTab.styles'
import { screenLayout } from './screenLayout'
import { useCurrentTab } from './useCurrentTab'
import { useHiddenAlertsDrawer } from './useHiddenAlertsDrawer'

/**
 * Created once, outside the components. A navigator created during a render would be a new
 * component type each time, and React would remount all tabs and lose their state.
 */
const Tab = createBottomTabNavigator<BottomTabParams>()

/**
 * Whether the station is on air. False if the request fails. Polling renders the tabs again only when the value
 * changes.
 */
function useIsLive(): boolean {
  const { isLive } = useGetIsLiveQuery(undefined, {
    pollingInterval: LIVE_VIDEO_STATUS_POLL_INTERVAL_MS,
    skipPollingIfUnfocused: true,
    refetchOnFocus: true,
    // After a failed poll, `data` can still hold the previous answer, so `isSuccess` has to be
    // checked too. Otherwise a station that was on air would stay so for as long as requests fail.
    selectFromResult: ({ data, isSuccess }) => ({ isLive: isSuccess && data === true }),
  })
  return isLive
}

/** Stores the height of the tab bar, because elements above the bar need it on every tab. */
function MeasuredTabBar(props: BottomTabBarProps) {
  const dispatch = useAppDispatch()
  // `onLayout` runs after the first layout and again when the size changes, so the stored height
  // follows a new safe area inset.
  return (
    <View onLayout={({ nativeEvent }) => dispatch(setBottomTabBarHeight(nativeEvent.layout.height))}>
      <BottomTabBar {...props} />
    </View>
  )
}

/**
 * A tab named `Watch` gets `WatchScreenNavBtn`. Both the tab button and the wrapper of its icon
 * receive this ID.
 */
const navButtonId = ({ name }: BottomTab) => `${name}ScreenNavBtn`

/** The bottom tabs from the remote configuration, with a shared header. */
const Tabs = memo(function Tabs({ bottomInset }: { bottomInset: number }) {
  // This is a new array on each render, so it is unsuitable as a dependency of a hook. The
  // components inside it are created at module level and keep their identity, so the open screens
  // are not remounted.
  const tabs = useBottomTabs()
  const hasShorts = useAppSelector(selectNewsTabHasShorts)
  const theme = useAppSelector(selectNavigatorBottomTabThemeConfig)
  const navigatorTheme = useAppSelector(selectNavigatorThemeConfig)
  const { headerBorder } = navigatorTheme
  const sceneColor = useAppSelector(selectAppBackground)
  const logoUrl = useAppSelector(selectStationLogoImageUrl)
  const menuIconUrl = useAppSelector(selectSettingIcon)
  const isDark = useDarkmode()
  const isSignedIn = useIsLoggedIn()
  const isLive = useIsLive()
  const navigation = useAppNavigation()
  const { bottom } = useSafeAreaInsets()
  // The live status and the sign-in state also render this component again. Memoizing keeps the
  // same style objects unless the theme, the border color or the inset changes.
  const styles = useMemo(
    () => generateTabBarStyles(theme, headerBorder, bottom),
    [theme, headerBorder, bottom],
  )

  const renderIcon = (tab: BottomTab, focused: boolean, color: string) => {
    const url = getIconUrl(isLive, focused, tab, isDark, isSignedIn)
    // Compares the displayed name, not the screen ID, and ignores case. While the station is on
    // air, a tab named `WATCH` gets the 48 by 35 icon, but a tab with the Watch screen and another
    // name keeps the square of 32.
    const isWide = isLive && tab.name.toLowerCase() === 'watch'
    const size = isWide ? { width: 48, height: 35 } : { width: SVG_DIM, height: SVG_DIM }
    // The URL is also the key, so a change of focus or live status that selects another file
    // mounts a new image instead of updating the old one.
    return (
      <View style={isWide && styles.watchLive} testID={navButtonId(tab)}>
        <CacheableSvgImage key={url} url={url} style={{ ...size, color }} />
      </View>
    )
  }

  // The first configured tab opens first. Each screen is wrapped in a provider of the bottom
  // inset, so its content can leave room for the alerts and the invitation.
  return (
    <Tab.Navigator
      tabBar={(props) => <MeasuredTabBar {...props} />}
      initialRouteName={tabs[0]?.screenID}
      screenLayout={({ children }) =>
        screenLayout({
          children: (
            <InFront style={{ flex: 1 }}>
              <BottomInsetProvider height={bottomInset}>{children}</BottomInsetProvider>
            </InFront>
          ),
        })
      }
      screenOptions={{
        // `headerTitle` is a function here, so `getHeaderTitle` falls back to the route name when
        // no `title` is set. The reader sees the logo instead, because `Header` renders that
        // function in place of the text.
        header: ({ options, layout, route }) => (
          <InFront>
            <Header {...options} layout={layout} title={getHeaderTitle(options, route.name)} />
          </InFront>
        ),
        headerTitle: () => <StationLogo url={logoUrl} color={styles.logo.color} />,
        headerTitleAlign: 'center',
        headerStyle: styles.headerStyle,
        headerLeftContainerStyle: { paddingStart: 8 },
        // Without a configured menu icon, the left side stays empty.
        headerLeft: () =>
          menuIconUrl ? (
            <HeaderTabBtn
              iconUrl={menuIconUrl}
              iconWidth={18}
              iconHeight={22}
              iconColor={styles.headerLeft.color}
              onPress={() => navigation.navigate(SCREENS.EXPLORE)}
            />
          ) : null,
        sceneStyle: { backgroundColor: sceneColor },
        tabBarActiveTintColor: theme.selectedTabColor,
        tabBarInactiveTintColor: theme.inactiveTintColor,
        tabBarStyle: styles.container,
        tabBarIconStyle: styles.icon,
        tabBarItemStyle: styles.tab,
        tabBarLabelPosition: 'below-icon',
        tabBarHideOnKeyboard: true,
      }}
    >
      {tabs.map((tab) => (
        <Tab.Screen
          key={tab.screenID}
          name={tab.screenID}
          component={tab.component}
          // Shorts and lists use different navigators and cannot share their state, so a new key resets the tab.
          navigationKey={tab.screenID === SCREENS.NEWS_FEED && hasShorts ? 'shorts' : undefined}
          options={({ route }) => ({
            headerShown: tab.component !== VideoShorts,
            // A story opened from a short is inside the tab, so the tab's header shows the back button.
            ...(getFocusedRouteNameFromRoute(route) === SCREENS.STORY && {
              // Options of a screen override `screenOptions`, so this replaces the menu button.
              // For any other nested route the condition is false, and spreading `false` adds
              // nothing. The same holds before the nested navigator has a state, when the focused
              // name is undefined.
              headerLeft: () => <BackButton theme={navigatorTheme} testID="shorts-story-back-button" />,
            }),
            headerRight: () => <ShortsToggle screen={tab.screenID} />,
            tabBarButtonTestID: navButtonId(tab),
            tabBarButton: (props) => (
              <MainTabBarButton {...props} item={tab} station={selectPropertyConfigId()} />
            ),
            // `color` is one of the two tint colors above, which the navigator picks by focus.
            tabBarIcon: ({ focused, color }) => renderIcon(tab, focused, color),
            // The tint color that the navigator also passes is ignored, so the label's color has
            // to come from the theme's label styles.
            tabBarLabel: ({ focused }) => (
              <Text
                allowFontScaling={false}
                numberOfLines={1}
                style={focused ? styles.focusedLabel : styles.unfocusedLabel}
              >
                {tab.name}
              </Text>
            ),
          })}
        />
      ))}
    </Tab.Navigator>
  )
})

/** Tabs that show the invitation to notifications inside their own content. */
const TABS_WITH_INVITATION: string[] = [SCREENS.WATCH, SCREENS.WEATHER]

/**
 * Card that invites the reader to turn on notifications. Hidden on tabs with video shorts, and on tabs that show the
 * card in their content.
 */
function Invitation({ onHeight }: { onHeight: (height: number) => void }) {
  const tab = useCurrentTab()
  // Compares the component because the video shorts can have their own tab or take the place of
  // Watch. Newsfeed passes all three checks and gets the card, while Weather is stopped by the
  // last one.
  if (!tab || tab.component === VideoShorts || TABS_WITH_INVITATION.includes(tab.screenID)) return null
  return <NotificationsOptInCard offset={OptInCardOffset.NAV_BAR} onHeight={onHeight} />
}

/** Hint that points to the video shorts tab. Hidden while that tab is open. */
const VideoShortsHint = () => useCurrentTab()?.component !== VideoShorts && <VideoShortsBottomNavTooltip />

/** The main screen: the bottom tabs, and everything that is shown on top of them. */
export function NavigatorBottomTab() {
  useHiddenAlertsDrawer()
  const hasAlerts = useAlerts().isVisible
  const isTabFull = useAppSelector(selectHideAlertsDrawer)
  // Room is reserved only if alerts are visible and the current state does not hide their drawer.
  const alertsHeight = hasAlerts && !isTabFull ? ALERTS_HEIGHT : 0
  // Zero until the card reports a height. `Tabs` is memoized, so a report renders it again only if
  // the sum it receives changes.
  const [invitationHeight, setInvitationHeight] = useState(0)
  const { bottom } = useSafeAreaInsets()
  // The inset of the tabs leaves out `bottom`, which is already part of the tab bar's padding. The
  // card is rendered outside the navigator and needs it added. With `bottom` at 34, no alerts and
  // a card 80 high, the tabs get 80 and the card gets 34.
  return (
    <View style={{ flex: 1 }}>
      <BelowAlerts>
        <Tabs bottomInset={alertsHeight + invitationHeight} />
        <BottomInsetProvider height={bottom + alertsHeight}>
          <Invitation onHeight={setInvitationHeight} />
        </BottomInsetProvider>
      </BelowAlerts>
      <AlertsDrawer avoidNavBar />
      <VideoShortsHint />
    </View>
  )
}
