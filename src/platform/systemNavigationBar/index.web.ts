/*
 * Records both kinds of call in the simulator under one name, `navigationBar`, so only the value
 * tells a button style from a visibility.
 */
import { simulator } from '../simulator.web'
import type { HideNavigationBar, SetNavigationBarButtons } from './types'

export const setNavigationBarButtons: SetNavigationBarButtons = (style) =>
  simulator.record('navigationBar', style)

export const hideNavigationBar: HideNavigationBar = (isHidden) =>
  simulator.record('navigationBar', isHidden ? 'hidden' : 'shown')
