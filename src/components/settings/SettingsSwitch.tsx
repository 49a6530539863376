import { ConnectedThemedSwitch } from '@/components/kit/ThemedSwitch'
import type { SettingsStyles } from './generateSettingsStyles'
import { useSavedSwitch } from './useSavedSwitch'

type SettingsSwitchProps = {
  label: string
  /** Whether the label ends with "On" or "Off". */
  showsValue?: boolean
  value: boolean
  /** Has to reject if the value was not saved. The switch then returns to the saved value. */
  save: (value: boolean) => Promise<unknown>
  styles: SettingsStyles
}

export function SettingsSwitch({ label, showsValue, value: saved, save, styles }: SettingsSwitchProps) {
  const { value, onValueChange } = useSavedSwitch(saved, save)
  return (
    <ConnectedThemedSwitch
      label={showsValue ? `${label} ${value ? 'On' : 'Off'}` : label}
      labelStyle={styles.toggleLabel}
      testID={label}
      value={value}
      onValueChange={onValueChange}
    />
  )
}
