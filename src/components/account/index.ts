export { AccountRow, type AccountRowTheme } from './AccountRow'
export { FormButton } from './FormButton'
export { showErrorBar } from './showErrorBar'
export { useRequestPress } from './useRequestPress'
