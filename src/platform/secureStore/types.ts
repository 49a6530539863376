/** Storage for short strings that other apps can't read, such as credentials. */
export type SecureStore = {
  get(key: string): Promise<string | null>
  set(key: string, text: string): Promise<void>
  remove(key: string): Promise<void>
}
