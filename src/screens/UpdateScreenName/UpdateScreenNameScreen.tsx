/*
 * Shows the form in which the reader chooses a screen name, and keeps the text, the error and the
 * focus in local state. Each change is checked on the device, which decides whether the button
 * works. Saving is left to `updateScreenName`, whose message appears among the criteria.
 */
import { useMemo, useState } from 'react'
import { Text } from 'react-native'
import { FormButton, FormPage, ScreenNameHelp, useRequestPress } from '@/components/account'
import { OpenWebTerms } from '@/components/commenting'
import { TextField } from '@/components/kit/TextField'
import type { selectScreenNameScreenTheme } from '@/data/theme'
import { checkScreenName } from './checkScreenName'
import { ScreenNameCriteria } from './ScreenNameCriteria'
import { generateScreenNameStyles } from './UpdateScreenNameScreen.styles'

type UpdateScreenNameScreenProps = {
  siteSlug: string
  theme: ReturnType<typeof selectScreenNameScreenTheme>
  /** Colour of the field's label, and of its border while the field is focused. */
  highlight: string
  /** Resolves to an error message, or to undefined when the name has been saved. */
  updateScreenName: (name: string) => Promise<string | undefined>
}

export function UpdateScreenNameScreen({
  siteSlug,
  theme,
  highlight,
  updateScreenName,
}: UpdateScreenNameScreenProps) {
  const styles = useMemo(() => generateScreenNameStyles(theme, highlight), [theme, highlight])
  const [name, setName] = useState('')
  const [error, setError] = useState<string>()
  const [isFocused, setIsFocused] = useState(false)
  // Never returns to false, so the criteria stay on screen once the field has been focused, even
  // after it loses focus.
  const [hasStarted, setHasStarted] = useState(false)
  const { isValid } = checkScreenName(name)
  // A successful save resolves to undefined, which also clears the error.
  const [submit, isBusy] = useRequestPress(async () => setError(await updateScreenName(name)))

  const submitFromKeyboard = () => {
    // The keyboard's key works even while the button is disabled, so the name is checked here too.
    // "abc" does nothing, because the criteria already show what is unmet; only an empty field
    // gets a message.
    if (isValid) submit()
    else if (name === '') setError('Screen name cannot be empty')
  }

  return (
    <FormPage style={styles.container}>
      <Text accessibilityRole="header" style={styles.header}>
        A Screen Name Is Required
      </Text>
      <Text style={styles.subHeader}>
        {`Create a unique public screen name for your ${siteSlug.toUpperCase()} account to join the conversation!`}
      </Text>
      <TextField
        label="Screen Name"
        labelNote="(Visible to others)"
        value={name}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username-new"
        returnKeyType="done"
        submitBehavior="submit"
        colors={{
          text: theme.inputText.color,
          label: highlight,
          border: theme.inputText.color,
          active: highlight,
        }}
        after={<ScreenNameHelp style={isFocused ? styles.activeHelp : styles.help} />}
        onChangeText={(text) => {
          setName(text)
          // The message concerned the name as it was submitted, so the first edit removes it.
          setError(undefined)
        }}
        onFocus={() => {
          setIsFocused(true)
          setHasStarted(true)
        }}
        onBlur={() => setIsFocused(false)}
        onSubmitEditing={submitFromKeyboard}
      />
      {hasStarted && <ScreenNameCriteria name={name} error={error} styles={styles} />}
      <OpenWebTerms
        agreement="By creating a screen name, I agree to the OpenWeb"
        style={styles.legalText}
        linkStyle={styles.legalLink}
      />
      <FormButton
        title="Continue"
        containerStyle={isValid ? styles.button : styles.disabledButton}
        labelStyle={styles.buttonLabel}
        disabled={!isValid}
        isBusy={isBusy}
        onPress={submit}
      />
    </FormPage>
  )
}
