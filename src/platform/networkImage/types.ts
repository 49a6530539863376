/** Creates the source object of an image view. */
export type CreateImageSource = (
  uri: string,
  userAgent?: string,
) => { uri: string; headers?: Record<string, string> }
