/*
 * Puts the developer controls on one scrolling form: build details, switches, override fields and
 * test buttons. The switches come partly from the shared `debugSwitches` list and partly from this
 * screen, where a switch belongs next to the control that it affects. Values chosen here go to the
 * store through dispatched actions, while the choice of login sheet is local state. A test button
 * sets that state, and closing the sheet clears it.
 */
import { useState } from 'react'
import { FormPage } from '@/components/account'
import { LoginBottomSheet, type LoginType } from '@/components/account/login'
import { TextField } from '@/components/kit/TextField'
import { SettingsTaboolaOverrideWall } from '@/components/recommendations'
import { selectBaseurlOverride, toggleBackend } from '@/data/config'
import {
  selectAdUnitRootOverride,
  selectDAIEnabledOverride,
  selectDebugTaboolaMatrix,
  selectOverrideAdUnitRoot,
  selectShouldOverrideTaboola,
  setAdUnitRootOverride,
  setDAIEnabledOverride,
  setDebugTaboolaMatrix,
  setOverrideAdUnitRoot,
  setShouldOverrideTaboola,
} from '@/data/debug'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { BuildInformation } from './BuildInformation'
import { debugSwitches } from './debugSwitches'
import { StoreSwitch } from './StoreSwitch'
import { StoryUrlField } from './StoryUrlField'
import { TestActions } from './TestActions'
import { WeatherExpirationPicker } from './WeatherExpirationPicker'

/** Settings and test actions for developers. Most controls read and update the store themselves. */
export function DebugSettingsScreen() {
  const dispatch = useAppDispatch()
  // Undefined means that no sheet is open. `TestActions` receives the setter, but the sheet is
  // rendered here, beside the form and not inside it.
  const [loginType, setLoginType] = useState<LoginType>()
  // The matrix editor is mounted only while this override is on.
  const hasOwnTaboolaWall = useAppSelector(selectShouldOverrideTaboola)
  const taboolaMatrix = useAppSelector(selectDebugTaboolaMatrix)
  // The text field is controlled by the store, so each change of the text is dispatched at once,
  // whether or not the override switch is on.
  const adUnitRoot = useAppSelector(selectAdUnitRootOverride)

  // The backend switch differs from the others: its `set` ignores the new switch value, because
  // `toggleBackend` is called without a target. Its position still comes from the store.
  return (
    <>
      <FormPage>
        <BuildInformation />
        {debugSwitches.map((debugSwitch) => (
          <StoreSwitch key={debugSwitch.label} {...debugSwitch} />
        ))}
        <WeatherExpirationPicker />
        <StoreSwitch
          label="Override Taboola"
          isOn={selectShouldOverrideTaboola}
          set={setShouldOverrideTaboola}
        />
        {hasOwnTaboolaWall && (
          <SettingsTaboolaOverrideWall
            taboolaMatrix={taboolaMatrix}
            setDebugTaboolaMatrix={(matrix) => dispatch(setDebugTaboolaMatrix(matrix))}
          />
        )}
        <StoreSwitch
          label="Override Ad Zone Root"
          isOn={selectOverrideAdUnitRoot}
          set={setOverrideAdUnitRoot}
        />
        <StoryUrlField />
        <TextField
          accessibilityLabel="Ad zone root"
          placeholder="Ad Zone Root Override"
          value={adUnitRoot}
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={(text) => dispatch(setAdUnitRootOverride(text))}
        />
        <StoreSwitch
          label="Override DAI Enabled"
          isOn={selectDAIEnabledOverride}
          set={setDAIEnabledOverride}
        />
        <StoreSwitch
          label="Toggle Backend (Default is QA)"
          isOn={selectBaseurlOverride}
          set={() => toggleBackend()}
        />
        <TestActions showLoginSheet={setLoginType} />
      </FormPage>
      {loginType && <LoginBottomSheet loginType={loginType} onRequestClose={() => setLoginType(undefined)} />}
    </>
  )
}
