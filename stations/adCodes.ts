/** Ad codes of stations whose splash and driving-conditions ads are not booked under the station's id. */
export const adCodes: Record<string, string | undefined> = { KWZQ: 'KWZQNEWS1' }
