/** Splash and driving-conditions ads of these stations use a special code instead of the station id. */
export const adCodes: Record<string, string | undefined> = { KWZQ: 'KWZQNEWS1' }
