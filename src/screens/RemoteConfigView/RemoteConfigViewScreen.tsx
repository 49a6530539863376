/*
 * Lists the top-level entries of the configuration, each as a tree that the reader can expand.
 * Long lines scroll sideways inside the page.
 */
import { useState } from 'react'
import { ScrollView, Text } from 'react-native'
import { getConfig } from '@/config'
import { JsonTree } from './JsonTree'

/** Shows the remote configuration as it was when this screen opened. */
export function RemoteConfigViewScreen() {
  // The function runs on the first render alone. The round trip through JSON detaches the copy
  // from the live configuration, and drops functions and undefined values.
  const [config] = useState(() => Object.entries(JSON.parse(JSON.stringify(getConfig()))))
  return (
    <ScrollView className="flex-1 bg-white" contentContainerClassName="gap-4 p-4">
      <Text accessibilityRole="header" className="text-xl font-semibold text-black">
        Remote Config Viewer
      </Text>
      <ScrollView horizontal contentContainerClassName="flex-col">
        {config.map(([name, value]) => (
          <JsonTree key={name} name={name} value={value} />
        ))}
      </ScrollView>
    </ScrollView>
  )
}
