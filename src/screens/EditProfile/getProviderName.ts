/** Name of the company through which the reader signs in, derived from the identity provider's connection name. */
export function getProviderName(connection = ''): string {
  if (connection.includes('google')) return 'Google'
  if (connection.includes('apple')) return 'Apple'
  return connection || 'your sign-in provider'
}
