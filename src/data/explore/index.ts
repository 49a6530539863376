export * from './exploreSlice'
export * from './navigationEndpoint'
export * from './searchEndpoint'
export * from './transformSearchTeasers'
