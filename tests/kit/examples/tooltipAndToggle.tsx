/*
 * Shows toggles and tooltips. Two toggles share one state with opposite values, and the first
 * reports its position, which is printed below them. The tooltips sit behind a button: a wrapper
 * keeps whether they are shown and passes its children a function that hides them again.
 */
import { useCallback, useState, type ReactNode } from 'react'
import { Text, View } from 'react-native'
import { Button } from '@/components/kit/buttons'
import { Toggle } from '@/components/kit/Toggle'
import { Tooltip } from '@/components/kit/Tooltip'
import type { Example } from '../Example'

function ToggleWithHint() {
  // Pressing either toggle flips both, because the second receives the negated value.
  const [isOn, setIsOn] = useState(true)
  // Undefined until the first toggle reports a position, which is why the text can say 'not
  // measured'.
  const [coords, setCoords] = useState<{ x: number; y: number }>()
  // Keeps one identity across renders. Storing a position causes a render, so a new callback each
  // time could set off another measurement in an effect that depends on it.
  const setToggleCoords = useCallback((position: { x: number; y: number }) => setCoords(position), [])
  return (
    <View className="items-end gap-4 p-8">
      <Toggle
        value={isOn}
        onPress={() => setIsOn(!isOn)}
        gutterLeft="Shorts"
        gutterRight="List view"
        testID="track"
        setToggleCoords={setToggleCoords}
      />
      <View className="rounded-xl bg-grey-1200 p-2">
        <Toggle
          value={!isOn}
          onPress={() => setIsOn(!isOn)}
          gutterLeft="Shorts"
          gutterRight="Classic"
          containerClassName="bg-black/50"
          gutterTextClassName="text-white"
          thumbClassName="bg-white"
        />
      </View>
      <Text className="text-text">{coords ? `toggle at ${coords.x}, ${coords.y}` : 'not measured'}</Text>
    </View>
  )
}

/** Shows tooltips only after a press, because they may cover other examples. */
function Hints({ children }: { children: (dismiss: () => void) => ReactNode }) {
  // The children are a function, called only while this is true, so the tooltips do not exist
  // before the press. Dismissing sets it to false and removes them together.
  const [isShown, setIsShown] = useState(false)
  return (
    <View className="ml-10 mt-20">
      <Button title="Show hints" linkButton onPress={() => setIsShown(true)} />
      {isShown && children(() => setIsShown(false))}
    </View>
  )
}

export const examples: Example[] = [
  { name: 'toggle', render: () => <ToggleWithHint /> },
  {
    name: 'tooltips',
    // The four tooltips cover arrows to the top, left and right, and one with the default
    // direction. Only the last receives the dismiss function, and it closes the whole group.
    render: () => (
      <Hints>
        {(dismiss) => (
          <>
            <Tooltip
              position={{ x: 16, y: 246 }}
              arrowDirection="top"
              description="Switch to Shorts anytime."
              maxWidth={240}
            />
            <Tooltip
              position={{ x: 40, y: 290 }}
              arrowDirection="left"
              iconName="volume-high"
              description="Left"
              maxWidth={120}
            />
            <Tooltip
              position={{ x: 200, y: 290 }}
              arrowDirection="right"
              description="Right"
              maxWidth={120}
            />
            <Tooltip
              position={{ x: 40, y: 350 }}
              iconUri="https://images.brakmont.example/play.svg"
              description="Prefer full-length articles? Switch to List View anytime."
              onDismiss={dismiss}
            />
          </>
        )}
      </Hints>
    ),
  },
  {
    name: 'tooltip at the edge',
    // The arrow offset of 500 is larger than even the x position of 380, so the example shows how
    // the tooltip places an arrow with an oversized offset.
    render: () => (
      <Hints>
        {(dismiss) => (
          <Tooltip
            testID="hint"
            position={{ x: 380, y: 838 }}
            arrowOffset={500}
            iconName="flash-outline"
            description="Explore NEW bite-size Video Shorts"
            dismissText="Dismiss"
            onDismiss={dismiss}
          />
        )}
      </Hints>
    ),
  },
]
