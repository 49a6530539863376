import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { RootStackParams } from '@/navigation'
import type { HeaderSettings } from '../useScreenOptions'

export type Route<Name extends keyof RootStackParams = keyof RootStackParams> = {
  /** Created with `lazyScreen`, which passes no props. The screen reads its parameters with `useAppRoute`. */
  component: ComponentType
  /** Undefined for a screen without a header, which fills the whole display. */
  header?: HeaderSettings
  /**
   * Whether the screen extends below the system's navigation bar. Such a screen uses the safe area insets to keep its
   * content clear of the bar.
   */
  isEdgeToEdge?: boolean
  initialParams?: Partial<RootStackParams[Name]>
  animation?: NativeStackNavigationOptions['animation']
}

/** Screens of one area of the app that open above the tabs. */
export type Routes = { [Name in keyof RootStackParams]?: Route<Name> }
