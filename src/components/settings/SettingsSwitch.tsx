import { StyleSheet } from 'react-native'
import { ConnectedThemedSwitch } from '@/components/kit/ThemedSwitch'
import { useAppSelector } from '@/data/hooks'
import { selectSettingsScreenTheme } from '@/data/theme'
import { useSavedSwitch } from './useSavedSwitch'

type SettingsSwitchProps = {
  label: string
  /** Whether the label ends with "On" or "Off". */
  tellsValue?: boolean
  value: boolean
  /** Rejects when the value stays as it was. */
  save: (value: boolean) => Promise<unknown>
}

export function SettingsSwitch({ label, tellsValue, value: saved, save }: SettingsSwitchProps) {
  const { settingsToggleLabel } = useAppSelector(selectSettingsScreenTheme)
  const { value, onValueChange } = useSavedSwitch(saved, save)
  return (
    <ConnectedThemedSwitch
      label={tellsValue ? `${label} ${value ? 'On' : 'Off'}` : label}
      labelStyle={[styles.label, settingsToggleLabel]}
      testID={label}
      value={value}
      onValueChange={onValueChange}
    />
  )
}

const styles = StyleSheet.create({ label: { fontSize: 16 } })
