/** Small texts that no other app can read, such as credentials. */
export type SecureStore = {
  get(key: string): Promise<string | null>
  set(key: string, text: string): Promise<void>
  remove(key: string): Promise<void>
}
