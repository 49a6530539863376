/** Stations whose splash and driving-conditions ads are booked under another code than the station's id. */
export const adCodes: Record<string, string | undefined> = { KWZQ: 'KWZQNEWS1' }
