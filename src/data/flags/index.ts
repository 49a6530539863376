export * from './flagsSlice'
