import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { RootStackParams } from '@/navigation'
import type { HeaderSettings } from '../useScreenOptions'

export type Route<Name extends keyof RootStackParams = keyof RootStackParams> = {
  /** Made by `lazyScreen`; reads its parameters with `useAppRoute`. */
  component: ComponentType
  /** Absent for a screen that fills the whole display. */
  header?: HeaderSettings
  /** It draws below the phone's own buttons, too, and keeps its content clear of them by its safe area. */
  reachesEdge?: boolean
  initialParams?: Partial<RootStackParams[Name]>
  animation?: NativeStackNavigationOptions['animation']
}

/** The screens of one area that open above the tabs. */
export type Routes = { [Name in keyof RootStackParams]?: Route<Name> }
