import { store } from '../store'
import { selectAllStrings } from './stringSelectors'

/** Returns the current UI strings, for code outside React components. */
export const getStrings = () => selectAllStrings(store.getState())
