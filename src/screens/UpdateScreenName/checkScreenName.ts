const MIN_LENGTH = 5
const PATTERN = /^[a-zA-Z0-9.]+$/

/** Checks the format of a screen name. Only the server knows whether another reader already has the name. */
export function checkScreenName(name: string) {
  const hasMinimumLength = name.length >= MIN_LENGTH
  const matchesPattern = PATTERN.test(name)
  return { hasMinimumLength, matchesPattern, isValid: hasMinimumLength && matchesPattern }
}
