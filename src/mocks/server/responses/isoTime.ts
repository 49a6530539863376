/** Formats a timestamp in the station's time zone, which is `behind` hours behind UTC. */
export const isoTime = (at: number, behind: 7 | 8) =>
  new Date(at - behind * 3_600_000).toISOString().replace('Z', `-0${behind}:00`)
