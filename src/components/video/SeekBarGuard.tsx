import { useRef, type PropsWithChildren } from 'react'
import { View, type ViewProps } from 'react-native'

/** How much of the player's lower edge belongs to its seek bar. */
const SEEK_BAR_HEIGHT = 40

type SeekBarGuardProps = PropsWithChildren<{ setScrollViewEnabled?: (isEnabled: boolean) => void }>

/** Keeps a list or pager around the player from moving while the reader drags along the seek bar. */
export function SeekBarGuard({ setScrollViewEnabled, children }: SeekBarGuardProps) {
  const view = useRef<View>(null)
  const release = () => setScrollViewEnabled?.(true)
  // A mouse sends no touches.
  const releaseOfMouse = { onMouseUp: release } as ViewProps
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
      onTouchEnd={release}
      onTouchCancel={release}
      {...releaseOfMouse}
    >
      {children}
    </View>
  )
}
