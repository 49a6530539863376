import { selectFfEnableKetch } from '@/config'
import { selectAppInitComplete, selectHasRenderedSplashAd } from '@/data/extensions'
import { useAppSelector } from '@/data/hooks'
import { ConsentForm } from './ConsentForm'

/** Asks for consent once the app is open: its start and the first stories go before. */
export function ConsentLayer() {
  const asksForConsent = useAppSelector(selectFfEnableKetch)
  const hasStarted = useAppSelector(selectAppInitComplete)
  const isSplashOver = useAppSelector(selectHasRenderedSplashAd)
  return asksForConsent && hasStarted && isSplashOver && <ConsentForm />
}
