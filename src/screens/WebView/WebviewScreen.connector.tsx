import { useAppRoute, type SCREENS } from '@/navigation'
import { WebviewScreen } from './WebviewScreen'

export const ConnectedWebviewScreen = () => <WebviewScreen route={useAppRoute<typeof SCREENS.WEB_VIEW>()} />
