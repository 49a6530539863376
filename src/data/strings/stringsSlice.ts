/*
 * Holds the complete string table of the current language as the state, starting with English.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { usEnglishStrings, type StringTable } from '@/theme/usEnglishStrings'
import { createAppSlice } from '../createAppSlice'

export type StringsState = StringTable

export const NAMESPACE = '@strings'
/**
 * Equals the slice name, a slash and the reducer's key, which is the type of the action. Change
 * them together.
 */
export const SET_LANGUAGE = '@strings/SET_LANGUAGE'
export const DEFAULT_STATE: StringsState = usEnglishStrings

const stringTables: Record<string, StringTable> = { default: usEnglishStrings }

const stringsSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: {
    // The new table replaces the whole state, so it must be complete.
    SET_LANGUAGE: (_state, { payload }: PayloadAction<StringsState>) => payload,
  },
})

export const stringsReducer = stringsSlice.reducer
export const actions = { setLanguage: stringsSlice.actions.SET_LANGUAGE }

/** Switches to the string table of a language code. Uses English if the language has no table. */
export function setLanguage(code: string) {
  // Checks for an own key, so that a code like "constructor" also falls back to English.
  return actions.setLanguage(Object.hasOwn(stringTables, code) ? stringTables[code]! : usEnglishStrings)
}
