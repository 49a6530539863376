import type { Network } from './network'
import { stubModule } from './stubModule'

type Tokens = { access_token: string; id_token: string; refresh_token: string; expires_in: number }

/** Simulates the sign-in service's SDK. Signs in a test account without opening a sign-in page. */
export function createIdentity({ fetchLocally }: Network, servicesUrl: string) {
  let credentials: object | null = null
  let tenant = ''

  async function signIn() {
    const response = await fetchLocally(`${servicesUrl}/services/${tenant}/oauth/token`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({
        grant_type: 'http://auth0.com/oauth/grant-type/password-realm',
        username: 'robin.hale@reader.example',
        password: 'demo',
      }),
    })
    const tokens = (await response.json()) as Tokens
    return {
      accessToken: tokens.access_token,
      idToken: tokens.id_token,
      refreshToken: tokens.refresh_token,
      tokenType: 'DPoP',
      scope: 'openid',
      expiresAt: Date.now() / 1000 + tokens.expires_in,
    }
  }

  const A0Auth0 = stubModule({
    getBundleIdentifier: async () => 'com.example.news',
    hasValidAuth0InstanceWithConfiguration: async (_: string, domain: string) => tenant === domain,
    async initializeAuth0WithConfiguration(_: string, domain: string) {
      tenant = domain
    },
    hasValidCredentials: async () => credentials !== null,
    async getCredentials() {
      if (!credentials) throw Object.assign(new Error('Signed out'), { code: 'NO_CREDENTIALS' })
      return credentials
    },
    saveCredentials: async (given: object) => void (credentials = given),
    clearCredentials: async () => void (credentials = null),
    webAuth: signIn,
  })
  return { modules: { A0Auth0 } }
}
