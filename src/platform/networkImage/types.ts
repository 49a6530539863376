/**
 * Builds an image source, whose `headers` may be absent.
 */
export type CreateImageSource = (
  uri: string,
  userAgent?: string,
) => { uri: string; headers?: Record<string, string> }
