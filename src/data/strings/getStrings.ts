import { store } from '../store'
import { selectAllStrings } from './stringSelectors'

/** Returns the current UI strings, for code outside React components. They don't update when the language changes. */
export const getStrings = () => selectAllStrings(store.getState())
