const SHORTEST = 5
const PATTERN = /^[a-zA-Z0-9.]+$/

/** What a screen name must fulfil; whether another reader has it already, only the service knows. */
export function checkScreenName(name: string) {
  const hasMinimumLength = name.length >= SHORTEST
  const matchesPattern = PATTERN.test(name)
  return { hasMinimumLength, matchesPattern, isValid: hasMinimumLength && matchesPattern }
}
