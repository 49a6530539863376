export { actions, DEFAULT_STATE, NAMESPACE, SET_LANGUAGE, setLanguage, stringsReducer } from './stringsSlice'
export { stringsReducer as reducer } from './stringsSlice'
export * from './stringSelectors'
export * from './SNACKBAR_STRING_OPTIONS'
