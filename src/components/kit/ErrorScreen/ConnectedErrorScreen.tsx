/*
 * Supplies `ErrorScreen` with its strings and default theme from the store and with the station
 * from the configuration.
 */
import { selectPropertyConfigId } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectErrorScreenStrings } from '@/data/strings'
import { selectErrorScreenDefaultThemeConfig } from '@/data/theme'
import { ErrorScreen, type ErrorScreenProps } from './ErrorScreen'

type ConnectedErrorScreenProps = Omit<ErrorScreenProps, 'strings' | 'defaultTheme' | 'station'>

/**
 * These three props follow the spread, so they win over props of the same name in `props`.
 */
export const ConnectedErrorScreen = (props: ConnectedErrorScreenProps) => (
  <ErrorScreen
    {...props}
    strings={useAppSelector(selectErrorScreenStrings)}
    defaultTheme={useAppSelector(selectErrorScreenDefaultThemeConfig)}
    station={selectPropertyConfigId()}
  />
)
