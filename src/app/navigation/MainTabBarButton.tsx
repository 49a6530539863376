import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs'
import { Pressable, type GestureResponderEvent } from 'react-native'
import { emitNewsTabRepress, navigate, SCREENS } from '@/navigation'
import { Events4, getAnalytics4, Labels } from '@/services/analytics'
import type { BottomTab } from './bottomTabs'

type MainTabBarButtonProps = BottomTabBarButtonProps & {
  item: Pick<BottomTab, 'name' | 'screenID'>
  /** Station id for analytics. */
  station: string
}

/** Button of the bottom tab bar. Pressing the News tab while it is open scrolls its list to the top. */
export function MainTabBarButton({ item, station, onPress, ref: _, ...props }: MainTabBarButtonProps) {
  function press(event: GestureResponderEvent) {
    const wasSelected = props['aria-selected']
    // In their own tab, the video shorts need no back button.
    if (item.screenID === SCREENS.VIDEO_SHORTS)
      navigate(SCREENS.MAIN, { screen: SCREENS.VIDEO_SHORTS, params: { backButton: false } })
    else onPress?.(event)
    if (wasSelected && item.screenID === SCREENS.NEWS_FEED) emitNewsTabRepress()
    void getAnalytics4().logEvent(
      Events4.Navigation,
      { station },
      { click_text: item.name, click_section: Labels.BottomNav },
    )
  }

  return (
    <Pressable
      {...props}
      // The app ignores the second tap of a double tap if it hits another button. With this id, the icon and the label
      // count as the same button.
      id={props.testID}
      // On a narrow screen, the longest label needs the full width of the tab.
      style={[props.style, { paddingHorizontal: 0 }]}
      onPress={press}
      // Removes the navigation library's handler, so that a long press also opens the tab. A busy device can report a
      // short press as a long one.
      onLongPress={undefined}
    />
  )
}
