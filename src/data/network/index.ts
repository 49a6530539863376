export * from './endpoints'
export * from './NetworkError'
export * from './NetworkImpl'
export * from './NetworkRequest'
