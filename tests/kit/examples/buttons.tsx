/*
 * Supplies the gallery with variants of buttons, chips and icons, and with a pressable overlay.
 * The button, chip and icon examples are static and meant for comparison by eye. The overlay
 * examples share `CountedPresses`, which counts presses and prints the totals, so that a browser
 * test can tell which element received a touch.
 */
import { useState } from 'react'
import { Text, View } from 'react-native'
import { Button, ChipsButton } from '@/components/kit/buttons'
import { IonIcon, MaterialCommunityIcon } from '@/components/kit/icons'
import { PressableOverlay } from '@/components/kit/PressableOverlay'
import type { Example } from '../Example'

/**
 * While `isCovered` is true, a click on "Inside" should give `inside 0, overlay 1`; otherwise
 * `inside 1, overlay 0`. Tests look for this exact wording.
 */
function CountedPresses({ isCovered }: { isCovered: boolean }) {
  // Both handlers spread the old object, so raising one count keeps the other.
  const [presses, setPresses] = useState({ inner: 0, overlay: 0 })
  return (
    <View className="h-24 gap-2">
      <PressableOverlay
        enabled={isCovered}
        testID="map/overlay"
        accessibilityLabel="Open the map"
        onPress={() => setPresses({ ...presses, overlay: presses.overlay + 1 })}
      >
        <View className="flex-1 items-center justify-center rounded-xl bg-backgroundHighlight">
          <Button
            title="Inside"
            linkButton
            onPress={() => setPresses({ ...presses, inner: presses.inner + 1 })}
          />
        </View>
      </PressableOverlay>
      <Text className="text-text">{`inside ${presses.inner}, overlay ${presses.overlay}`}</Text>
    </View>
  )
}

export const examples: Example[] = [
  {
    name: 'button',
    // `items-start` leaves the buttons at their own width, so that `w-full` makes a visible
    // difference on the last one. Two buttons are titled "Close"; the test IDs `nav` and `wide`
    // tell them apart.
    render: () => (
      <View className="items-start gap-4">
        <Button title="Plain" className="bg-backgroundHighlight px-4 py-2" textClassName="text-text" />
        <Button
          title="Rounded"
          rounded
          className="bg-backgroundHighlight px-4 py-2"
          textClassName="text-text"
        />
        <Button title="Link" linkButton />
        <Button
          navButton
          icon={<IonIcon name="close" size={28} className="text-text" />}
          title="Close"
          testID="nav"
        />
        <Button title="Sign In or Create Account" authentication />
        <Button title="Close" authentication className="w-full" testID="wide" />
      </View>
    ),
  },
  {
    name: 'chips button',
    // The second chip sets its height through `containerStyle`, next to one with the default
    // height.
    render: () => (
      <View className="gap-4">
        <ChipsButton title="New Stories" testID="chip" />
        <ChipsButton title="Retry" containerStyle={{ height: 44 }} />
      </View>
    ),
  },
  {
    name: 'icons',
    // The last two icons are the same glyph, colored once by a class and once by the `color` prop.
    render: () => (
      <View className="flex-row gap-4">
        <IonIcon name="chevron-forward-outline" size={24} className="text-text" />
        <IonIcon name="flash-outline" size={24} className="text-cta" />
        <MaterialCommunityIcon name="weather-windy" size={24} className="text-primary" />
        <MaterialCommunityIcon name="weather-windy" size={24} color="#DF0000" />
      </View>
    ),
  },
  { name: 'pressable overlay', render: () => <CountedPresses isCovered /> },
  { name: 'pressable overlay, off', render: () => <CountedPresses isCovered={false} /> },
]
