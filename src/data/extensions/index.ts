export * from './extensionsSlice'
