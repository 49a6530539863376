export * from './appSlice'
export * from './appStorage'
