/** Whether the build has maps: without their key, the SDK would end the app. */
export const hasMaps = (apiKey: string | undefined) => !!apiKey
