/** Ad codes by station id, for stations whose splash and driving-conditions ads are not booked under their id. */
export const adCodes: Record<string, string | undefined> = { KWZQ: 'KWZQNEWS1' }
