import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { RootStackParams } from '@/navigation'
import type { HeaderSettings } from '../useScreenOptions'

export type Route<Name extends keyof RootStackParams = keyof RootStackParams> = {
  /** Created with `lazyScreen`, which passes no props. The screen reads its parameters with `useAppRoute`. */
  component: ComponentType
  /** Undefined for a screen without a header. */
  header?: HeaderSettings
  /**
   * Whether the screen extends behind the system's navigation bar. Such a screen uses the safe area insets, so that the
   * bar does not hide its content.
   */
  isEdgeToEdge?: boolean
  initialParams?: Partial<RootStackParams[Name]>
  animation?: NativeStackNavigationOptions['animation']
}

/** Screens that cover the tabs, by name. */
export type Routes = { [Name in keyof RootStackParams]?: Route<Name> }
