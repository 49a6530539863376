import { useState } from 'react'
import { TextField } from '@/components/kit/TextField'
import { openLink } from '@/navigation'

const HOST = /^(https?:\/\/)?[^/?#]*/i

/** Field for the URL of a story on any station's site. Opens the same path on the site of this build. */
export function StoryUrlField() {
  const [url, setUrl] = useState('')
  return (
    <TextField
      accessibilityLabel="Story address"
      placeholder="Fully qualified story url"
      value={url}
      inputMode="url"
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="go"
      onChangeText={setUrl}
      onSubmitEditing={() => openLink(url.trim().replace(HOST, '') || '/')}
    />
  )
}
