/** Creates the `source` prop of an image that is loaded from the network. */
export type CreateImageSource = (
  uri: string,
  userAgent?: string,
) => { uri: string; headers?: Record<string, string> }
