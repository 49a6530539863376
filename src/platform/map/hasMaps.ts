/** Whether the build has maps. Without an API key, the maps SDK would crash the app. */
export const hasMaps = (apiKey: string | undefined) => !!apiKey
