import { useRef, type PropsWithChildren } from 'react'
import { View, type ViewProps } from 'react-native'

/** Height of the area at the player's lower edge in which a touch counts as a touch of the seek bar. */
const SEEK_BAR_HEIGHT = 40

type SeekBarGuardProps = PropsWithChildren<{ setScrollViewEnabled?: (isEnabled: boolean) => void }>

/** Disables scrolling of the list or pager around the player while the reader drags the player's seek bar. */
export function SeekBarGuard({ setScrollViewEnabled, children }: SeekBarGuardProps) {
  const view = useRef<View>(null)
  const enableScrolling = () => setScrollViewEnabled?.(true)
  // A mouse does not trigger touch events.
  const mouseProps = { onMouseUp: enableScrolling } as ViewProps
  return (
    <View
      ref={view}
      style={{ flex: 1 }}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageY } }) => {
        view.current?.measureInWindow((_x, top, _width, height) =>
          setScrollViewEnabled?.(pageY < top + height - SEEK_BAR_HEIGHT),
        )
        return false
      }}
      onTouchEnd={enableScrolling}
      onTouchCancel={enableScrolling}
      {...mouseProps}
    >
      {children}
    </View>
  )
}
