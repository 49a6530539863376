/** Stations whose splash ads are booked under another code than the station's id. */
export const splashAdCodes: Record<string, string | undefined> = { KWZQ: 'KWZQNEWS1' }
