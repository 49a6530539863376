export { NavigationProvider } from './NavigationProvider'
export type { InitialRouteName } from './NavigationRoot'
