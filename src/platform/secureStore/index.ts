/*
 * Hands each call to Expo's secure store. Its promises, including rejected ones, go straight to
 * the caller.
 */
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'
import type { SecureStore } from './types'

export const secureStore: SecureStore = {
  get: (key) => getItemAsync(key),
  set: (key, text) => setItemAsync(key, text),
  remove: (key) => deleteItemAsync(key),
}
