import { demo } from './demo'
import { kqjx } from './kqjx'
import { kvqx } from './kvqx'
import { kwzq } from './kwzq'
import { kzqd } from './kzqd'
import { wjqv } from './wjqv'
import { wvqz } from './wvqz'
import { wxqj } from './wxqj'
import { wzkq } from './wzkq'
import type { Station } from './types'

export const stations: Record<string, Station> = { demo, kqjx, kvqx, kwzq, kzqd, wjqv, wvqz, wxqj, wzkq }

/** Finds a station by its file name, in any letter case. Throws for an unknown name. */
export function chooseStation(name = 'demo'): Station {
  const station = stations[name.toLowerCase()]
  if (!station) throw new Error(`No station "${name}". There are: ${Object.keys(stations).join(', ')}`)
  return station
}
