/*
 * Builds a button from a pressable with two children, an icon view and a label view. Both are
 * always mounted; the navButton variant decides which of them is hidden. The container, the label
 * view and the text have separate style props, and the remaining props go straight to the
 * pressable.
 */
import type { ReactNode, Ref } from 'react'
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { tv } from 'tailwind-variants'

export type ButtonProps = Omit<PressableProps, 'children' | 'style'> & {
  ref?: Ref<View>
  /**
   * An empty string still counts as a title; only a missing title falls back to the children.
   */
  title?: string
  /** Label of the button if there is no `title`. */
  children?: ReactNode
  /** Only shown if `navButton` is set. The icon then replaces the label. */
  icon?: ReactNode
  /**
   * Takes the place of style, which the type omits. It is a plain style, not a function of the
   * pressed state.
   */
  containerStyle?: StyleProp<ViewStyle>
  textContainerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  className?: string
  textClassName?: string
  /** Whether the button fades while pressed. */
  animated?: boolean
  rounded?: boolean
  navButton?: boolean
  linkButton?: boolean
  authentication?: boolean
}

/**
 * The order of the variants matters where classes conflict, because the later one wins: the
 * rounded-xl of authentication replaces the rounded-2xl of an unset rounded.
 */
const button = tv({
  slots: { container: '', icon: '', textContainer: '', text: '' },
  variants: {
    animated: { true: { container: 'active:opacity-60' } },
    rounded: { true: { container: 'rounded-full' }, false: { container: 'rounded-2xl' } },
    navButton: { true: { icon: 'flex-1', textContainer: 'hidden' }, false: { icon: 'hidden' } },
    linkButton: { true: { text: 'text-cta' } },
    authentication: {
      true: {
        container: 'min-h-14 w-3/4 items-center justify-center rounded-xl bg-button px-3 py-2',
        textContainer: 'items-center',
        text: 'text-center text-sm font-semibold text-white',
      },
    },
  },
})

/**
 * The ref, onPress and disabled arrive through pressableProps. These are spread last, so a caller
 * can replace the accessibility role.
 */
export function Button({
  title,
  children,
  icon,
  testID,
  containerStyle,
  textContainerStyle,
  textStyle,
  className,
  textClassName,
  animated = true,
  rounded = false,
  navButton = false,
  linkButton,
  authentication = false,
  ...pressableProps
}: ButtonProps) {
  const classes = button({ animated, rounded, navButton, linkButton, authentication })
  // For the testID "save", the text gets "save/text-element". Without a testID, the parts get none
  // either.
  const idOf = (part: string) => testID && `${testID}/${part}`

  // Flatten the styles, so that they override class names in browsers too, as they do on Android.
  return (
    <Pressable
      accessibilityRole="button"
      testID={testID}
      style={StyleSheet.flatten(containerStyle)}
      className={classes.container({ className })}
      {...pressableProps}
    >
      <View className={classes.icon()}>{icon}</View>
      <View
        testID={idOf('text-container-element')}
        style={StyleSheet.flatten(textContainerStyle)}
        className={classes.textContainer()}
      >
        <Text
          testID={idOf('text-element')}
          style={StyleSheet.flatten(textStyle)}
          className={classes.text({ className: textClassName })}
        >
          {title ?? children}
        </Text>
      </View>
    </Pressable>
  )
}
