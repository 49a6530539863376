/** A time as the clock of the station shows it, which stands `behind` hours behind UTC. */
export const isoTime = (at: number, behind: 7 | 8) =>
  new Date(at - behind * 3_600_000).toISOString().replace('Z', `-0${behind}:00`)
