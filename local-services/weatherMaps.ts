import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { places } from './content/weatherPlaces'
import { text, type Service } from './http'

const read = (name: string) => readFileSync(join(__dirname, 'radar', name), 'utf8')

/** Serves the script that adds the radar map to a page. The script contains the map's HTML. */
export const weatherMaps: Service = ({ path }) => {
  if (path !== '/wxwidget.loader.js') return undefined
  const page = read('map.html').replace('PLACES', JSON.stringify(places))
  return text(
    read('loader.js').replace('MAP_PAGE', () => JSON.stringify(page)),
    'text/javascript',
  )
}
