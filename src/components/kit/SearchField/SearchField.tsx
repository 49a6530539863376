import { useRef, useState } from 'react'
import { View, type BlurEvent, type PressableProps, type TextInput } from 'react-native'
import { tv } from 'tailwind-variants'
import { Locators } from '@/theme/Locators'
import { Button } from '../buttons'
import { IonIcon } from '../icons'
import { TextField, type TextFieldProps } from '../TextField'
import { selectText, selectTextOnFocus } from './selectText'

const searchField = tv({
  slots: {
    row: 'flex-row items-center gap-1 bg-background',
    container: 'mx-4 min-h-[34px] rounded-full border-transparent bg-backgroundHighlight',
    cancel: 'mr-4 min-w-16 items-center',
  },
  variants: { isActive: { true: { container: 'mr-0 border-cta' }, false: { cancel: 'hidden' } } },
})

/**
 * In a browser, pressing the Cancel button would blur the field, which could hide the button before the click event. So
 * the press doesn't move the focus.
 */
const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() } as PressableProps

/**
 * Returns the element that gets the focus next. If the Tab key moves the focus to the Cancel button, the button must
 * stay visible. Always undefined on Android.
 */
const nextFocus = ({ nativeEvent }: BlurEvent) => (nativeEvent as { relatedTarget?: unknown }).relatedTarget

type SearchFieldProps = Omit<
  TextFieldProps,
  'ref' | 'value' | 'editable' | 'before' | 'className' | 'boxClassName'
> & {
  onSubmit?: (text: string) => void
  /** Called instead of `onChangeText` when the Cancel button clears the field. */
  onCancel?: () => void
  theme?: { input?: { selectionColor?: string } }
  /** Whenever this prop changes to a non-empty string, the field shows the new string. */
  initialValue?: string
  disabled?: boolean
  containerClassName?: string
}

export function SearchField({
  onSubmit,
  onCancel,
  onChangeText,
  theme,
  placeholder,
  initialValue = '',
  disabled = false,
  containerClassName,
  ...inputProps
}: SearchFieldProps) {
  const inputRef = useRef<TextInput>(null)
  const cancelRef = useRef<View>(null)
  const [text, setText] = useState(initialValue)
  const [isActive, setIsActive] = useState(false)
  const [lastInitialValue, setLastInitialValue] = useState(initialValue)
  const classes = searchField({ isActive })

  if (initialValue !== lastInitialValue) {
    setLastInitialValue(initialValue)
    if (initialValue) setText(initialValue)
  }

  return (
    <View testID="searchField" className={classes.row()}>
      <TextField
        selectTextOnFocus={selectTextOnFocus}
        autoCorrect={false}
        // The placeholder disappears when the field is focused, so it can't serve as the label.
        accessibilityLabel={placeholder || 'Search'}
        {...inputProps}
        ref={inputRef}
        className="flex-1"
        boxClassName={classes.container({ className: containerClassName })}
        before={<IonIcon name="search" size={16} className="text-text" />}
        returnKeyType="search"
        submitBehavior="submit"
        selectionColor={theme?.input?.selectionColor}
        editable={!disabled}
        placeholder={isActive ? '' : placeholder}
        value={text}
        onChangeText={(edited) => {
          setText(edited)
          onChangeText?.(edited)
        }}
        onFocus={(event) => {
          selectText(event)
          setIsActive(!disabled)
        }}
        onBlur={(event) => setIsActive(nextFocus(event) === cancelRef.current)}
        onSubmitEditing={() => {
          inputRef.current?.blur()
          onSubmit?.(text)
        }}
      />
      <Button
        ref={cancelRef}
        linkButton
        testID={Locators.CancelButton}
        className={classes.cancel()}
        {...keepFocus}
        onBlur={() => setIsActive(false)}
        onPress={() => {
          setText('')
          setIsActive(false)
          inputRef.current?.blur()
          onCancel?.()
        }}
      >
        Cancel
      </Button>
    </View>
  )
}
