import { encodeText } from '@/lib/urls'

type Params = Record<string, string | number | undefined>

const PLACEHOLDER = /<%= (\w+) %>/g

const encode = (value: string | number) => encodeText(String(value))

/**
 * The address at which the ad server answers for a video. What the template does not name goes along as the
 * ad server's custom parameters, a query of its own. `kw` comes encoded.
 */
export function buildAdTagUrl(base: string, template: string, params: Params, customParams: Params = {}) {
  const named = new Set(Array.from(template.matchAll(PLACEHOLDER), ([, name]) => name))
  const filled = template.replace(PLACEHOLDER, (_, name: string) => encode(params[name] ?? ''))
  const custom = Object.entries({ ...params, ...customParams })
    .filter(([name, value]) => !named.has(name) && value !== undefined)
    .map(([name, value]) => `${name}=${name === 'kw' ? value : encode(value ?? '')}`)
  return `${base}${filled}&cust_params=${encode(custom.join('&'))}`
}
