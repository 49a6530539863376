import type { ReactNode } from 'react'
import { Pressable } from 'react-native'
import { Covered } from './Covered'

type NonInteractiveWrapperProps = {
  children: ReactNode
  enabled?: boolean
  onPress?: () => void
  /** Describes the effect of a press to screen readers. */
  accessibilityLabel?: string
  testID?: string
}

/**
 * Disables all controls in the children. Screen readers treat the children as a single image or, while `enabled`, as a
 * single button that calls `onPress`.
 */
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
