import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

const PACKAGES = 'node_modules'

/** Android sources of the installed packages: one string for each package that has any. */
function readSources(): string[] {
  const names = readdirSync(PACKAGES).flatMap((name) =>
    name.startsWith('@') ? readdirSync(join(PACKAGES, name)).map((part) => join(name, part)) : [name],
  )
  return names
    .map((name) => join(PACKAGES, name, 'android/src'))
    .filter(existsSync)
    .map((folder) =>
      readdirSync(folder, { recursive: true, encoding: 'utf8' })
        .filter((file) => /\.(kt|java)$/.test(file))
        .map((file) => readFileSync(join(folder, file), 'utf8'))
        .join('\n'),
    )
}

const namesIn = (source: string, pattern: RegExp) => [...source.matchAll(pattern)].map((found) => found[1]!)
/** Maps native event names to the names of their listeners, for example 'topLoad' to 'onLoad'. */
const eventsOf = (names: string[]) =>
  Object.fromEntries(
    names.map((name) => [name.replace(/^on/, 'top'), { registrationName: name.replace(/^top/, 'on') }]),
  )

export type NativeViews = ReturnType<typeof readNativeViews>

/**
 * Reads from the packages' Android sources which attributes and events each native view supports. As on a phone, React
 * Native ignores all other attributes and events.
 */
export function readNativeViews() {
  const sources = readSources()
  const find = (pattern: RegExp) => sources.find((source) => pattern.test(source))

  /**
   * Attributes for borders, backgrounds and shadows, which all of Expo's views support. Converts the names in the
   * Android sources to those in React Native: BORDER_COLOR becomes `borderColor`.
   */
  const common = namesIn(find(/UseCSSProps\(\) \{/)!, /ViewProps\.([A-Z_]+)/g).map((name) =>
    name.toLowerCase().replace(/_(.)/g, (_, letter: string) => letter.toUpperCase()),
  )

  /** Returns the attributes and events of a view made for React Native's old architecture. Null for other views. */
  function olderView(name: string) {
    const source = find(new RegExp(`(return|=) "${name}"`))
    if (!source) return null
    const constants = new Map(
      [...source.matchAll(/(\w+)\s*=\s*"(\w+)"/g)].map(([, key, value]) => [key, value]),
    )
    const attributes = [...source.matchAll(/@ReactProp\(\s*name\s*=\s*(?:"(\w+)"|(\w+))/g)].map(
      ([, value, constant]) => value ?? constants.get(constant),
    )
    return {
      NativeProps: Object.fromEntries(attributes.map((attribute) => [attribute, 'Map'])),
      Commands: {},
      bubblingEventTypes: {},
      directEventTypes: eventsOf(namesIn(source, /"((?:on|top)[A-Z]\w+)"/g)),
    }
  }

  /** Returns the attributes and events of a view that was made with Expo's modules. */
  function expoView(module: string) {
    const source = find(new RegExp(`Name\\("${module}"\\)`)) ?? ''
    const attributes = [...common, ...namesIn(source, /Prop\(\s*"(\w+)"/g)]
    const events = namesIn(source, /Events\(([^)]*)\)/g).flatMap((list) => namesIn(list, /"(on\w+)"/g))
    return {
      validAttributes: Object.fromEntries(attributes.map((attribute) => [attribute, true])),
      directEventTypes: eventsOf(events),
    }
  }
  return { olderView, expoView }
}
