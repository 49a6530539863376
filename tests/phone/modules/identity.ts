import type { Network } from './network'
import { stubModule } from './stubModule'

type Tokens = { access_token: string; id_token: string; refresh_token?: string; expires_in: number }

const failure = (message: string, code: string) => Object.assign(new Error(message), { code })

/** The app's manifest lists only https URLs. After a page with another scheme, the reader has to close the browser. */
function returnToApp(scheme?: string) {
  if (scheme !== 'https') throw failure('The browser was closed', 'a0.session.user_cancelled')
}

/** Simulates the sign-in service's SDK. Signs in a test account without opening a sign-in page. */
export function createIdentity({ fetchLocally }: Network, servicesUrl: string) {
  let credentials: { refreshToken?: string } | null = null
  let tenant = ''

  async function signIn(scope?: string) {
    const response = await fetchLocally(`${servicesUrl}/services/${tenant}/oauth/token`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({
        grant_type: 'http://auth0.com/oauth/grant-type/password-realm',
        username: 'robin.hale@reader.example',
        password: 'demo',
        scope,
      }),
    })
    const tokens = (await response.json()) as Tokens
    return {
      accessToken: tokens.access_token,
      idToken: tokens.id_token,
      refreshToken: tokens.refresh_token,
      tokenType: 'DPoP',
      scope,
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
      if (!credentials) throw failure('Signed out', 'NO_CREDENTIALS')
      // The SDK fails without a refresh token as soon as the access token has expired.
      if (!credentials.refreshToken) throw failure('Expired', 'NO_REFRESH_TOKEN')
      return credentials
    },
    saveCredentials: async (given: NonNullable<typeof credentials>) => void (credentials = given),
    clearCredentials: async () => void (credentials = null),
    async webAuth(...[scheme, , , , , scope]: string[]) {
      returnToApp(scheme)
      return signIn(scope)
    },
    webAuthLogout: async (scheme: string) => returnToApp(scheme),
  })
  return { modules: { A0Auth0 } }
}
