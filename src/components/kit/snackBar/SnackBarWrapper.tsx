/*
 * Mounts the `SnackBarManager` and attaches it to `snackBarRef`, through which `showSnackBar` and
 * `hideSnackBar` reach it. The connected variant takes the theme and the margin from the store.
 */
import { KeyboardAvoidingView } from 'react-native'
import { useAppSelector } from '@/data/hooks'
import { selectSnackBarBottomMargin } from '@/data/snackBar'
import { selectSnackBarThemeConfig } from '@/data/theme'
import type { SnackBarTheme } from './SnackBar.styles'
import { SnackBarManager } from './SnackBarManager'
import { snackBarRef } from './showSnackBar'

type SnackBarWrapperProps = { theme: SnackBarTheme; bottomMargin?: number }

/**
 * Layer over the whole window for the snack bar. It ends above the keyboard, and touches beside the bar pass through.
 */
export function SnackBarWrapper(props: SnackBarWrapperProps) {
  return (
    <KeyboardAvoidingView
      behavior="padding"
      pointerEvents="box-none"
      className="absolute inset-0 justify-end overflow-hidden"
    >
      <SnackBarManager ref={snackBarRef} snackBarHeight={73} dismissDuration={2000} {...props} />
    </KeyboardAvoidingView>
  )
}

/**
 * When the margin in the store changes, the manager slides a visible bar to its new place, unless
 * the bar is already leaving.
 */
export function ConnectedSnackBarWrapper() {
  const theme = useAppSelector(selectSnackBarThemeConfig)
  const bottomMargin = useAppSelector(selectSnackBarBottomMargin)
  return <SnackBarWrapper theme={theme} bottomMargin={bottomMargin} />
}
