/*
 * Shows the reader's names, either as an editable form with a save button or as read-only fields
 * with a note about the provider. Typed text is kept apart from the stored account and laid over
 * it on render, so an account that loads late fills just the untouched fields. The names shown are
 * compared with the stored ones to decide whether saving is possible. A save passes on the edited
 * names alone, and the callback has to merge them with the rest.
 */
import { useMemo, useRef, useState } from 'react'
import { StyleSheet, Text, type TextInput } from 'react-native'
import { FormButton, FormPage, ScreenNameHelp, useRequestPress } from '@/components/account'
import { TextField } from '@/components/kit/TextField'
import type { UserAccount } from '@/data/profile'
import type { selectEditProfileScreenStrings } from '@/data/strings'
import type { selectEditProfileScreenTheme } from '@/data/theme'
import { getProviderName } from './getProviderName'

/** Names that the reader has edited. An unedited name is undefined. */
export type EditedNames = { first?: string; last?: string }

type EditProfileScreenProps = {
  account?: UserAccount
  /**
   * Whether the reader signs in through another company. If so, that company manages the names, and they are read-only
   * here.
   */
  isSSO: boolean
  strings: ReturnType<typeof selectEditProfileScreenStrings>
  theme: ReturnType<typeof selectEditProfileScreenTheme>
  editUserProfile: (edited: EditedNames) => Promise<void>
}

export function EditProfileScreen({
  account,
  isSSO,
  strings,
  theme,
  editUserProfile,
}: EditProfileScreenProps) {
  const styles = useMemo(() => generateEditProfileStyles(theme), [theme])
  const lastField = useRef<TextInput>(null)
  // Starts empty instead of with a copy of the stored names, because the account may still be
  // undefined on the first render.
  const [edited, setEdited] = useState<EditedNames>({})
  const stored = account?.user_metadata
  // `??` falls back only for a name that was not edited, so a field that the reader clears stays
  // empty instead of showing the stored name again.
  const first = edited.first ?? stored?.first ?? ''
  const last = edited.last ?? stored?.last ?? ''
  // False until the account has loaded. With both names stored, changing "Robin" to "Robyn" and
  // back makes this false again, since the values are compared and not the fact of an edit.
  const canSave = !!stored && !isSSO && (first !== stored.first || last !== stored.last)
  // Used by the button and by the keyboard's done key. The key handler checks `canSave` itself,
  // because the disabled button does not block the keyboard.
  const [save, isBusy] = useRequestPress(() => editUserProfile(edited))

  // Used for the screen name, which is never editable here, and for the other two fields when
  // another company manages them.
  const readOnlyColors = { label: theme.screenNameText, border: theme.screenNameInputBorder }
  // The read-only colours are spread last to replace the label and border. When `isSSO` is false,
  // the spread adds nothing.
  const colors = {
    text: theme.text.color,
    label: theme.text.color,
    border: theme.inputBorderColor,
    active: theme.ctaTextColor,
    ...(isSSO && readOnlyColors),
  }

  return (
    <FormPage style={styles.container}>
      <TextField
        label="First Name"
        placeholder="John"
        value={first}
        editable={!isSSO}
        colors={colors}
        autoCapitalize="words"
        autoComplete="given-name"
        returnKeyType="next"
        submitBehavior="submit"
        onChangeText={(text) => setEdited({ ...edited, first: text })}
        onSubmitEditing={() => lastField.current?.focus()}
      />
      <TextField
        ref={lastField}
        label="Last Name"
        placeholder="Doe"
        value={last}
        editable={!isSSO}
        colors={colors}
        autoCapitalize="words"
        autoComplete="family-name"
        returnKeyType="done"
        onChangeText={(text) => setEdited({ ...edited, last: text })}
        onSubmitEditing={() => canSave && save()}
      />
      {!!stored?.nickname && (
        <TextField
          label="Screen Name"
          value={stored.nickname}
          editable={false}
          colors={{ ...colors, ...readOnlyColors, text: theme.screenNameText }}
          after={<ScreenNameHelp style={{ color: theme.screenNameText }} />}
        />
      )}
      {isSSO ? (
        <Text style={styles.info}>
          {`Your profile information has been retrieved from ${getProviderName(account?.identities?.[0]?.connection)} and can't be edited`}
        </Text>
      ) : (
        <FormButton
          title={strings.saveChangesButtonText}
          containerStyle={canSave ? theme.buttonActive : theme.button}
          labelStyle={canSave ? styles.activeLabel : styles.label}
          disabled={!canSave}
          isBusy={isBusy}
          onPress={save}
        />
      )}
    </FormPage>
  )
}

/**
 * `infoText` follows the sizes in `info`, so the theme can override them. The active label takes
 * the page's background colour.
 */
const generateEditProfileStyles = (theme: EditProfileScreenProps['theme']) =>
  StyleSheet.create({
    container: { backgroundColor: theme.container.backgroundColor },
    info: { fontSize: 14, lineHeight: 20, ...theme.infoText },
    label: theme.text,
    activeLabel: { color: theme.container.backgroundColor },
  })
