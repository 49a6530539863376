/*
 * Turns a text type and a colour into class names for a text element, and adds the caller's own
 * classes after them.
 */
import { StyleSheet, Text, type TextProps } from 'react-native'
import { tv, type VariantProps } from 'tailwind-variants'

/**
 * There are no default variants: without a type or a color, the text gets no classes for them.
 */
const typography = tv({
  variants: {
    type: {
      h1: 'text-2xl/8 leading-8 font-medium tracking-1',
      h3: 'text-xl leading-8 font-semibold',
      p: 'text-base leading-[26px] font-normal tracking-tight py-2',
      small: 'text-xs tracking-normal',
      weatherHeader: 'text-2xl uppercase leading-7 text-text font-black',
    },
    color: {
      primary: 'text-primary',
      text: 'text-text',
      aside: 'text-grey-1200 dark:text-grey-600',
    },
  },
})

type TypographyProps = TextProps & VariantProps<typeof typography>

export function Typography({ type, color, className, style, ...textProps }: TypographyProps) {
  // Flatten the style, so that it overrides class names in browsers too, as it does on Android.
  return (
    <Text
      className={typography({ type, color, className })}
      style={StyleSheet.flatten(style)}
      {...textProps}
    />
  )
}
