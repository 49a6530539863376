export * from './promptsSlice'
