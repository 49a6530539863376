export * from './appendVideoParams'
export * from './constants'
export * from './liveVideoStatusEndpoint'
export * from './videoSlice'
