import { flag, needed, nullable, oneOf, recordOf, tableOf } from '@/lib/kinds'
import { hosts } from '@stations/hosts'

type ConsentAccount = { organizationCode: string; propertyCode: string }

/** The page in which the service's tag runs: transparent, but for what the tag draws. */
export const consentPage = ({ organizationCode, propertyCode }: ConsentAccount) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Your privacy choices</title>
<body>
<script>
  window.semaphore = []
  window.ketch = function () { semaphore.push(arguments) }
  function tell(event, consent) { ReactNativeWebView.postMessage(JSON.stringify({ event: event, consent: consent })) }
  ketch('on', 'consent', function (consent) { tell('consent', consent) })
  ketch('on', 'willShowExperience', function (type) { tell(type === 'experiences.preference' ? 'shown' : 'asks') })
  ketch('on', 'hideExperience', function () { tell('hidden') })
  ketch('getConfig', function () { tell('ready') })
</script>
<script async src="${hosts.consent}/web/v3/config/${organizationCode}/${propertyCode}/boot.js" onerror="tell('failed')"></script>`

export const SHOW_PREFERENCES = `ketch('showPreferences')`

const consentMessage = recordOf({
  /** The tag asks by itself; what the reader wants to see is shown. */
  event: needed(oneOf('ready', 'failed', 'asks', 'shown', 'hidden', 'consent')),
  /** What the reader allows; a purpose is missing until it has been asked about. */
  consent: recordOf({ purposes: nullable(tableOf(flag)) }),
})

/** Nothing for what the tag says on its own. */
export function readConsentMessage(data: string) {
  try {
    return consentMessage(JSON.parse(data))
  } catch {
    return undefined
  }
}
