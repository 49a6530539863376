export * from './readAloudSlice'
