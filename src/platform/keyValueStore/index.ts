export { LocalStorageWrapper } from './LocalStorageWrapper'
export * from './StoredValue'
