/*
 * Shows the search field in use, filled in advance and disabled. The first example keeps edited
 * and submitted text apart, so the line below reveals which callback ran.
 */
import { useState } from 'react'
import { Text, View } from 'react-native'
import { SearchField } from '@/components/kit/SearchField'
import { useAppSelector } from '@/data/hooks'
import { selectSearchScreenTheme } from '@/data/theme'
import type { Example } from '../Example'

function Search() {
  const theme = useAppSelector(selectSearchScreenTheme).SearchField
  const [edited, setEdited] = useState('')
  // Starts undefined, so the text reads 'submitted "undefined"' before the first submit and
  // differs from submitting an empty field.
  const [submitted, setSubmitted] = useState<string>()
  return (
    <View className="gap-4">
      <SearchField theme={theme} placeholder="Search" onChangeText={setEdited} onSubmit={setSubmitted} />
      <Text className="px-4 text-text">{`edited "${edited}", submitted "${submitted}"`}</Text>
    </View>
  )
}

export const examples: Example[] = [
  { name: 'search field', render: () => <Search /> },
  { name: 'search field, filled', render: () => <SearchField initialValue="school closings" /> },
  { name: 'search field, disabled', render: () => <SearchField disabled placeholder="Harbor City, OR" /> },
]
