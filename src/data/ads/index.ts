export * from './targetingInfo'
