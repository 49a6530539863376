/*
 * Shows two text fields that work as a small form. Submitting the e-mail moves the focus to the
 * password, and submitting the password displays an error with the entered address.
 */
import { useRef, useState } from 'react'
import { View, type TextInput } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { TextField } from '@/components/kit/TextField'
import type { Example } from '../Example'

function Form() {
  const [mail, setMail] = useState('')
  const [password, setPassword] = useState('')
  const [error, setError] = useState('')
  // Links the fields: the submit behavior of the first does not blur it, and its handler then
  // focuses the second through this ref.
  const passwordRef = useRef<TextInput>(null)
  return (
    <View className="gap-6 p-4">
      <TextField
        label="E-mail"
        labelNote="(never shown to others)"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        returnKeyType="next"
        submitBehavior="submit"
        value={mail}
        onChangeText={setMail}
        onSubmitEditing={() => passwordRef.current?.focus()}
        after={<IonIcon name="help-circle-outline" size={20} className="text-text" />}
      />
      <TextField
        ref={passwordRef}
        label="Password"
        secureTextEntry
        autoComplete="current-password"
        value={password}
        error={error}
        onChangeText={(text) => {
          // Typing clears the error, so it stands only from a submit until the next edit.
          setPassword(text)
          setError('')
        }}
        onSubmitEditing={() => setError(`This is not the password of ${mail}.`)}
      />
    </View>
  )
}

export const examples: Example[] = [{ name: 'text fields', render: () => <Form /> }]
