/*
 * Renders component examples, both for looking at and for browser tests. The URL hash is the only
 * state: `useSyncExternalStore` reads it again after each `hashchange`, so pressing a name
 * switches the view without a reload.
 */
import { useSyncExternalStore } from 'react'
import { ScrollView, Text, View } from 'react-native'
import type { Example } from './Example'

const onHashChange = (listener: () => void) => {
  window.addEventListener('hashchange', listener)
  return () => window.removeEventListener('hashchange', listener)
}

/**
 * Browsers percent-encode spaces in a hash, so `#feed%20skeleton` has to be decoded to match `feed
 * skeleton`.
 */
const readName = () => decodeURIComponent(window.location.hash.slice(1))

/** Shows the example named in the URL's hash, or otherwise all examples with their names. */
export function KitPage({ examples }: { examples: Example[] }) {
  const name = useSyncExternalStore(onHashChange, readName)
  const selected = examples.find((example) => example.name === name)

  // The key remounts the example when the name changes. Otherwise two examples built from the same
  // component would share its state.
  if (selected)
    return (
      <View key={name} className="flex-1 bg-background">
        {selected.render()}
      </View>
    )
  return (
    <ScrollView className="flex-1 bg-background" contentContainerClassName="gap-8 px-2 py-6">
      {examples.map(({ name, render }) => (
        <View key={name} className="gap-3">
          <Text className="text-xs text-cta" onPress={() => window.location.assign(`#${name}`)}>
            {name}
          </Text>
          {render()}
        </View>
      ))}
    </ScrollView>
  )
}
