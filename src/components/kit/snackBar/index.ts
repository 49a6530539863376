export { SnackBarVisualVariant } from './SnackBar'
export { ConnectedSnackBarWrapper } from './SnackBarWrapper'
export { showLoadingFailure } from './showLoadingFailure'
export * from './showSnackBar'
