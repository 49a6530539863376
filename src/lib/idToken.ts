type IdTokenClaims = { sub?: string; email?: string }

/** What an ID token says about its reader; undefined for anything that is no such token. */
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
  // Each character is one byte of UTF-8.
  return decodeURIComponent(
    Array.from(bytes, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join(''),
  )
}
