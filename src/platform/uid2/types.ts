/** Client of the UID2 service, which turns the reader's e-mail address into a token for ad requests. */
export type Uid2 = {
  generateIdentity(email: string, subscriptionId: string, serverPublicKey: string): Promise<unknown>
  getAdvertisingToken(): Promise<string | null>
}
