export * from './modalSlice'
