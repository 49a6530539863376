import Constants from 'expo-constants'

/** Properties of this build, from `app.config.ts`. */
export const getManifest = () => Constants.expoConfig
