/** What an image view loads for an address. */
export type NetworkPicture = (
  uri: string,
  userAgent?: string,
) => { uri: string; headers?: Record<string, string> }
