import Constants from 'expo-constants'

/** What `app.config.ts` tells this build about itself. */
export const getManifest = () => Constants.expoConfig
