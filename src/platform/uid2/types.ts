/** The UID2 service keeps a reader's ad identity, made from the e-mail address, and its token. */
export type Uid2 = {
  generateIdentity(email: string, subscriptionId: string, serverPublicKey: string): Promise<unknown>
  /** The token that ad requests carry; null when there is none. */
  getAdvertisingToken(): Promise<string | null>
}
