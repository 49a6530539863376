import { store } from '../store'
import { selectAllStrings } from './stringSelectors'

/** The current texts, for code outside screens; it does not follow later changes. */
export const getStrings = () => selectAllStrings(store.getState())
