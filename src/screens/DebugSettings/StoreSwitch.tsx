/*
 * Binds one `DebugSwitch` to the store: the selector supplies the position, and a change
 * dispatches the action that `set` creates for the new value.
 */
import { ConnectedThemedSwitch } from '@/components/kit/ThemedSwitch'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import type { DebugSwitch } from './debugSwitches'

export function StoreSwitch({ label, isOn, set }: DebugSwitch) {
  const dispatch = useAppDispatch()
  return (
    <ConnectedThemedSwitch
      label={label}
      labelStyle={{ fontSize: 16 }}
      value={useAppSelector(isOn)}
      onValueChange={(value) => void dispatch(set(value))}
    />
  )
}
