import { useState, type ReactNode, type Ref } from 'react'
import { Text, TextInput, View, type TextInputProps } from 'react-native'
import { tv } from 'tailwind-variants'
import { addAlpha } from '@/lib/addAlpha'

const textField = tv({
  slots: {
    box: 'min-h-12 flex-row items-center gap-2 rounded-lg border border-grey-1000 bg-background px-3',
    // `p-0` removes Android's default padding, which would cut off the text.
    input: [
      'flex-1 self-stretch p-0 text-base text-text web:outline-none',
      'placeholder:text-grey-1100 dark:placeholder:text-grey-700',
    ],
    label: 'pointer-events-none absolute -top-2 left-2 max-w-full bg-background px-1 text-xs text-cta',
    note: 'text-grey-1100 dark:text-grey-700',
    error: 'px-3 pt-1 text-sm text-red-500 dark:text-red-100',
  },
  variants: {
    isFocused: { true: { box: 'border-cta' } },
    hasError: { true: { box: 'border-red-500 dark:border-red-100' } },
    isReadOnly: {
      true: {
        box: 'border-grey-600 dark:border-grey-1200',
        input: 'text-grey-1100 dark:text-grey-900',
        label: 'text-grey-1100 dark:text-grey-900',
      },
    },
  },
})

type FieldColors = {
  text: string
  label: string
  border: string
  /** Colour of the label and the border while the field is focused. */
  active: string
}

export type TextFieldProps = Omit<TextInputProps, 'className' | 'style'> & {
  ref?: Ref<TextInput>
  value: string
  /** Name of the field, on its upper border. An empty field without a `placeholder` shows the name inside instead. */
  label?: string
  /** Shown after the label, in a paler colour. */
  labelNote?: string
  /** Error message, shown below the field. */
  error?: string
  /** `before` and `after` are rendered inside the field, on both sides of the text. */
  before?: ReactNode
  after?: ReactNode
  /** Colours from the screen's theme. By default, the field uses the colours of its class names. */
  colors?: FieldColors
  className?: string
  boxClassName?: string
}

/**
 * Text field for a single line. Configure the keyboard, the password manager and the return key with the props of
 * `TextInput`, such as `autoComplete`, `secureTextEntry` and `onSubmitEditing`.
 */
export function TextField({
  label,
  labelNote,
  error,
  before,
  after,
  colors,
  className,
  boxClassName,
  onFocus,
  onBlur,
  ...inputProps
}: TextFieldProps) {
  const [isFocused, setIsFocused] = useState(false)
  const { value, placeholder, editable } = inputProps
  const isReadOnly = editable === false
  const classes = textField({ isFocused, hasError: !!error, isReadOnly })
  const isActive = isFocused && !isReadOnly

  return (
    <View className={className}>
      <View
        style={colors && { borderColor: isActive ? colors.active : colors.border }}
        className={classes.box({ className: boxClassName })}
      >
        {before}
        <TextInput
          accessibilityLabel={label}
          accessibilityHint={error}
          placeholder={[label, labelNote].filter(Boolean).join(' ')}
          {...inputProps}
          style={colors && { color: colors.text }}
          className={classes.input()}
          onFocus={(event) => {
            setIsFocused(true)
            onFocus?.(event)
          }}
          onBlur={(event) => {
            setIsFocused(false)
            onBlur?.(event)
          }}
        />
        {after}
      </View>
      {!!label && (value !== '' || placeholder) && (
        // Limit the font size, because a larger label would cover the text.
        <Text
          aria-hidden
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={colors && { color: isActive ? colors.active : colors.label }}
          className={classes.label()}
        >
          {label}
          {!!labelNote && (
            <Text style={colors && { color: addAlpha(colors.text, 50) }} className={classes.note()}>
              {` ${labelNote}`}
            </Text>
          )}
        </Text>
      )}
      {!!error && (
        <Text accessibilityRole="alert" accessibilityLiveRegion="polite" className={classes.error()}>
          {error}
        </Text>
      )}
    </View>
  )
}
