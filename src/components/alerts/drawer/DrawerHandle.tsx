import { useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useArrowKey } from './useArrowKey'

type DrawerHandleProps = {
  color: string
  isExpanded: boolean
  onPress(): void
  /** Shows the next alert, for screen reader and keyboard users. For them, alerts don't advance automatically. */
  onNext?(): void
}

const NEXT = [{ name: 'next', label: 'Next alert' }]

/** Handle at the top of the drawer. A tap on the handle expands or collapses the drawer. */
export function DrawerHandle({ color, isExpanded, onPress, onNext }: DrawerHandleProps) {
  const handle = useRef<View>(null)
  useArrowKey(handle, onNext)
  return (
    <Pressable
      ref={handle}
      style={styles.touchArea}
      accessibilityRole="button"
      accessibilityLabel="Urgent alerts"
      aria-expanded={isExpanded}
      accessibilityActions={onNext && NEXT}
      onAccessibilityAction={onNext}
      onPress={onPress}
      testID="alerts-drawer-handle"
    >
      <View style={[styles.bar, { backgroundColor: color }]} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  touchArea: { position: 'absolute', top: -12, alignSelf: 'center', width: '70%', height: 48 },
  bar: { alignSelf: 'center', marginTop: 23, width: 25, height: 2, borderRadius: 5 },
})
