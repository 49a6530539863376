/** The company through which the reader signs in, as the identity provider names the connection. */
export function getProviderName(connection = ''): string {
  if (connection.includes('google')) return 'Google'
  if (connection.includes('apple')) return 'Apple'
  return connection || 'your sign-in provider'
}
