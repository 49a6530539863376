import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs'
import { Pressable, type GestureResponderEvent } from 'react-native'
import { emitNewsTabRepress, getRootState, navigate, SCREENS } from '@/navigation'
import { Events4, getAnalytics4, Labels } from '@/services/analytics'
import { getActiveRouteName } from './activeRoute'
import type { BottomTab } from './bottomTabs'

type MainTabBarButtonProps = BottomTabBarButtonProps & {
  item: Pick<BottomTab, 'name' | 'screenID'>
  /** Station id for analytics. */
  station: string
}

/**
 * A tab of the bottom bar. The News tab, pressed while it shows, takes its list back to the top; a story that lies over
 * the shorts only closes.
 */
export function MainTabBarButton({ item, station, onPress, ref: _, ...props }: MainTabBarButtonProps) {
  function press(event: GestureResponderEvent) {
    const isRepress = props['aria-selected'] && getActiveRouteName(getRootState()) !== SCREENS.STORY
    // There the clips need no button that leads back.
    if (item.screenID === SCREENS.VIDEO_SHORTS)
      navigate(SCREENS.MAIN, { screen: SCREENS.VIDEO_SHORTS, params: { backButton: false } })
    else onPress?.(event)
    if (isRepress && item.screenID === SCREENS.NEWS_FEED) emitNewsTabRepress()
    void getAnalytics4().logEvent(
      Events4.Navigation,
      { station },
      { click_text: item.name, click_section: Labels.BottomNav },
    )
  }

  return (
    <Pressable
      {...props}
      // A second press may meet its name after its icon.
      id={props.testID}
      // On a narrow phone the longest name needs the whole tab.
      style={[props.style, { paddingHorizontal: 0 }]}
      onPress={press}
      // Else a press that lasts, or that a busy phone takes for one that lasts, would open nothing.
      onLongPress={undefined}
    />
  )
}
