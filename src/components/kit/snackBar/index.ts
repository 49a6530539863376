export { SnackBarVisualVariant } from './SnackBar'
export { ConnectedSnackBarWrapper } from './SnackBarWrapper'
export * from './showSnackBar'
