export * from './authOutcomes'
export * from './loginEvents'
export * from './reportAuth'
