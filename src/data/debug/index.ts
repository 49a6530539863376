export * from './constants'
export * from './debugSelectors'
export * from './debugSlice'
