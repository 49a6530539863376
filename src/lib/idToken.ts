type IdTokenClaims = { sub?: string; email?: string }

/** Reads the claims of an ID token without verifying its signature. Undefined for a malformed token. */
export function readIdToken(idToken: string | undefined): IdTokenClaims | undefined {
  const parts = idToken?.split('.') ?? []
  if (parts.length !== 3) return undefined
  try {
    const claims = JSON.parse(fromBase64Url(parts[1]!))
    return typeof claims === 'object' && claims !== null ? claims : undefined
  } catch {
    return undefined
  }
}

function fromBase64Url(text: string): string {
  const base64 = text.replace(/-/g, '+').replace(/_/g, '/')
  const bytes = atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '='))
  // `atob` returns one character per UTF-8 byte, so decode the bytes to characters.
  return decodeURIComponent(
    Array.from(bytes, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join(''),
  )
}
