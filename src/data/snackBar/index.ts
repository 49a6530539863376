export * from './snackBarSlice'
