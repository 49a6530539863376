/** The UID2 service creates an advertising identity from the reader's e-mail address, and keeps its token. */
export type Uid2 = {
  generateIdentity(email: string, subscriptionId: string, serverPublicKey: string): Promise<unknown>
  /** Token for ad requests. Null when there is none. */
  getAdvertisingToken(): Promise<string | null>
}
