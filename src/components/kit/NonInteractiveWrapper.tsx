import type { ReactNode } from 'react'
import { Pressable } from 'react-native'
import { Covered } from './Covered'

type NonInteractiveWrapperProps = {
  children: ReactNode
  enabled?: boolean
  onPress?: () => void
  /** What a press does, for screen readers. */
  accessibilityLabel?: string
  testID?: string
}

/** Shows its content as a picture, which takes no touches; while enabled, a tap on it is a press. */
export const NonInteractiveWrapper = ({
  children,
  enabled,
  ...pressableProps
}: NonInteractiveWrapperProps) => (
  <Pressable
    accessibilityRole={enabled ? 'button' : 'image'}
    className="h-full w-full"
    disabled={!enabled}
    {...pressableProps}
  >
    <Covered isCovered className="pointer-events-none flex-1">
      {children}
    </Covered>
  </Pressable>
)
