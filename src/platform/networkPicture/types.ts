/** Creates the source object of an image view. */
export type NetworkPicture = (
  uri: string,
  userAgent?: string,
) => { uri: string; headers?: Record<string, string> }
