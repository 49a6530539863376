export { ConnectedSplashScreen as SplashScreen } from './SplashScreen.connector'
