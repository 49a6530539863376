import { useRef, useState } from 'react'
import { TextInput, View, type PressableProps, type TextInputProps } from 'react-native'
import { tv } from 'tailwind-variants'
import { Locators } from '@/theme/Locators'
import { Button } from '../buttons'
import { IonIcon } from '../icons'

const searchField = tv({
  slots: {
    row: 'flex-row items-center gap-1 bg-background',
    container:
      'mx-4 h-[34px] flex-1 flex-row items-center gap-2 rounded-full border border-transparent bg-backgroundHighlight pl-3',
    input: 'h-full flex-1 text-base text-text web:outline-none web:placeholder:opacity-70',
    cancel: 'mr-4 w-16 items-center',
  },
  variants: { isFocused: { true: { container: 'mr-0 border-cta' }, false: { cancel: 'hidden' } } },
})

/**
 * In a browser a press takes the focus from the field, and with it goes the button, before the click
 * comes. So the press leaves the focus where it is.
 */
const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() } as PressableProps

type SearchFieldProps = Omit<TextInputProps, 'value' | 'editable'> & {
  onSubmit?: (text: string) => void
  theme?: { input?: { selectionColor?: string } }
  /** Copied into the field whenever it changes to a text that is not empty. */
  initialValue?: string
  disabled?: boolean
  containerClassName?: string
}

export function SearchField({
  onSubmit,
  onChangeText,
  theme,
  placeholder,
  initialValue = '',
  disabled = false,
  containerClassName,
  ...inputProps
}: SearchFieldProps) {
  const inputRef = useRef<TextInput>(null)
  const [text, setText] = useState(initialValue)
  const [isFocused, setIsFocused] = useState(false)
  const [lastInitialValue, setLastInitialValue] = useState(initialValue)
  const classes = searchField({ isFocused })

  if (initialValue !== lastInitialValue) {
    setLastInitialValue(initialValue)
    if (initialValue) setText(initialValue)
  }

  return (
    <View testID="searchField" className={classes.row()}>
      <View className={classes.container({ className: containerClassName })}>
        <IonIcon name="search" size={16} className="text-text" />
        <TextInput
          // A browser selects a moment later, and would have a quick reader overwrite the first letter.
          selectTextOnFocus={text !== ''}
          autoCorrect={false}
          {...inputProps}
          ref={inputRef}
          className={classes.input()}
          returnKeyType="search"
          submitBehavior="submit"
          selectionColor={theme?.input?.selectionColor}
          editable={!disabled}
          placeholder={isFocused ? '' : placeholder}
          value={text}
          onChangeText={(edited) => {
            setText(edited)
            onChangeText?.(edited)
          }}
          onFocus={() => setIsFocused(!disabled)}
          onBlur={() => setIsFocused(false)}
          onSubmitEditing={() => {
            inputRef.current?.blur()
            onSubmit?.(text)
          }}
        />
      </View>
      <Button
        linkButton
        testID={Locators.CancelButton}
        className={classes.cancel()}
        {...keepFocus}
        onPress={() => {
          setText('')
          inputRef.current?.blur()
        }}
      >
        Cancel
      </Button>
    </View>
  )
}
