/*
 * Draws a JSON value as a tree by rendering itself again for the entries of an object or array.
 * Each node keeps its own open state, and children are mounted only while their parent is open, so
 * closing a node also forgets which nodes inside it were open.
 */
import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

/** Shows one entry of a JSON document. Tapping an object or array expands it. */
export function JsonTree({ name, value }: { name: string; value: unknown }) {
  const [isOpen, setIsOpen] = useState(false)
  // The test for null is needed because `typeof null` is "object", and `Object.entries(null)`
  // throws. JSON.stringify keeps the quotes, so the text "5" differs from the number 5.
  if (typeof value !== 'object' || value === null)
    return (
      <Text selectable className="py-1 pl-5 text-grey-1300">
        {`${name}: `}
        <Text className="text-blue-500">{JSON.stringify(value)}</Text>
      </Text>
    )

  // An array's entries are named by index: ['a', 'b'] shows [2], then 0 and 1.
  const entries = Object.entries(value)
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        className="py-1"
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text className="font-semibold text-grey-1300">
          {`${isOpen ? '▾' : '▸'} ${name} `}
          <Text className="font-normal text-grey-1100">
            {Array.isArray(value) ? `[${entries.length}]` : `{${entries.length}}`}
          </Text>
        </Text>
      </Pressable>
      {isOpen && (
        <View className="pl-4">
          {entries.map(([key, entry]) => (
            <JsonTree key={key} name={key} value={entry} />
          ))}
        </View>
      )}
    </View>
  )
}
