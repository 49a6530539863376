export * from './readHistorySlice'
