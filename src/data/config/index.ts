export * from './configSlice'
