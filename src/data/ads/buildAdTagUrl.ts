import { encodeText } from '@/lib/urls'

type Params = Record<string, string | number | undefined>

const PLACEHOLDER = /<%= (\w+) %>/g

const encode = (value: string | number) => encodeText(String(value))

/**
 * Builds the URL that requests a video ad. Parameters that the template does not contain are sent in `cust_params`, the
 * ad server's custom parameters. `kw` must already be encoded.
 */
export function buildAdTagUrl(base: string, template: string, params: Params, customParams: Params = {}) {
  const named = new Set(Array.from(template.matchAll(PLACEHOLDER), ([, name]) => name))
  const filled = template.replace(PLACEHOLDER, (_, name: string) => encode(params[name] ?? ''))
  const custom = Object.entries({ ...params, ...customParams })
    .filter(([name, value]) => !named.has(name) && value !== undefined)
    .map(([name, value]) => `${name}=${name === 'kw' ? value : encode(value ?? '')}`)
  return `${base}${filled}&cust_params=${encode(custom.join('&'))}`
}
