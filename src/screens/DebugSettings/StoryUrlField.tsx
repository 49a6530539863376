import { useState } from 'react'
import { TextField } from '@/components/kit/TextField'
import { openLink } from '@/navigation'

const HOST = /^(https?:\/\/)?[^/?#]*/i

/** Opens the path of any station's URL on the site of this build. */
export function StoryUrlField() {
  const [url, setAddress] = useState('')
  return (
    <TextField
      accessibilityLabel="Story address"
      placeholder="Fully qualified story url"
      value={url}
      inputMode="url"
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="go"
      onChangeText={setAddress}
      onSubmitEditing={() => openLink(url.trim().replace(HOST, '') || '/')}
    />
  )
}
