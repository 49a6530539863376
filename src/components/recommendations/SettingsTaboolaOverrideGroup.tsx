/*
 * Shows the two flags of a placement as switches in one row. It keeps no state: a tap goes to
 * `setDebugMatrix`, and the switch gets its new position from the next `values`.
 */
import { StyleSheet, View } from 'react-native'
import { ConnectedThemedSwitch } from '@/components/kit/ThemedSwitch'

type SettingsTaboolaOverrideGroupProps = {
  /** Two flags: whether the placement is sponsored, and whether it is invalid. */
  values: boolean[]
  /**
   * Row of this placement in the matrix. It also keeps the test IDs of different rows apart.
   */
  index: number
  /**
   * `isFirst` selects the flag: true for sponsored, false for invalid. The other flag isn't
   * passed, so the receiver has to preserve it.
   */
  setDebugMatrix: (index: number, isFirst: boolean, value: boolean) => void
}

/** Debug switches of one recommendation placement. */
export const SettingsTaboolaOverrideGroup = ({
  values: [isSponsored, isInvalid],
  index,
  setDebugMatrix,
}: SettingsTaboolaOverrideGroupProps) => (
  <View style={styles.line}>
    <ConnectedThemedSwitch
      label="3rd Party?"
      labelStyle={styles.label}
      testID={`taboola-sponsored-${index}`}
      value={isSponsored}
      onValueChange={(value) => setDebugMatrix(index, true, value)}
    />
    <ConnectedThemedSwitch
      label="Invalid?"
      labelStyle={styles.label}
      testID={`taboola-invalid-${index}`}
      value={isInvalid}
      onValueChange={(value) => setDebugMatrix(index, false, value)}
    />
  </View>
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 10 },
  label: { fontSize: 15 },
})
