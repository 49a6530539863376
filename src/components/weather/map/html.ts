/*
 * Builds the whole page as one string: the size rule and the attributes of the widget and the
 * loader script are prepared first, then placed into the template. If the loader script can't be
 * fetched, its error handler posts a message to the app.
 */
import { selectWsiCustomerId, selectWsiLoaderUrl } from '@/config'
import { escapeAttribute } from '@/lib/escapeAttribute'
import { MAP_FAILED } from './pageScripts'

export type Layout = { width: number; height: number }

/**
 * An undefined value becomes an empty attribute, so a missing member id gives memberid="" and not
 * the text undefined. Only values are escaped, so names must be plain literals.
 */
const attributes = (values: Record<string, string | number | undefined>) =>
  Object.entries(values)
    .map(([name, value = '']) => `${name}="${escapeAttribute(String(value))}"`)
    .join(' ')

/** HTML page for the radar map. The radar service's script renders the map into the `wx-widget` element. */
export function html(
  memberId: string | undefined,
  mapId: string | undefined,
  latitude: number,
  longitude: number,
  layout: Layout | undefined,
  zoomLevel: string,
): string {
  const size = layout ? `width: ${layout.width}px; height: ${layout.height}px;` : ''
  const widget = attributes({
    type: 'map',
    memberid: memberId,
    mapid: mapId,
    header: 'false',
    fullscreen: 'true',
    zoomlevel: zoomLevel,
    language: 'en',
    latitude,
    longitude,
    units: 'e',
    theme: 'blue',
    standalone: 'true',
    menuitems: '0017,0021,0009,0015,0002',
  })
  // Without a loader URL this address is unusable, but the template then leaves out the script
  // element.
  const loader = attributes({
    src: `${selectWsiLoaderUrl()}?cid=${selectWsiCustomerId()}`,
    onerror: `ReactNativeWebView.postMessage('${MAP_FAILED}')`,
  })

  return `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>body, .container { ${size} margin: 0 !important; padding: 0 !important; }</style>
</head>
<body>
<div class="container"><wx-widget ${widget}></wx-widget></div>
${selectWsiLoaderUrl() ? `<script ${loader}></script>` : ''}
</body>
</html>`
}
