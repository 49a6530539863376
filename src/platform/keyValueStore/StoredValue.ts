import { LocalStorageWrapper } from './LocalStorageWrapper'

type Fields = Record<string, unknown>
type Check = (found: unknown) => boolean

export const isText: Check = (found) => typeof found === 'string'
export const isRecord = (found: unknown): found is Fields =>
  typeof found === 'object' && found !== null && !Array.isArray(found)

/** One value that the app keeps on the device. What lies there in another shape counts as nothing stored. */
export class StoredValue<Value> {
  constructor(
    readonly key: string,
    private readonly isSound: Check,
  ) {}

  get = async (): Promise<Value | null> => this.soundOrNull(await LocalStorageWrapper.get(this.key))

  set = (value: Value | null | undefined): Promise<void> => LocalStorageWrapper.set({ [this.key]: value })

  /** Stores what `change` makes of the stored value, and gives it back. No change undoes another's. */
  update = <Changed extends Value | null>(change: (stored: Value | null) => Changed): Promise<Changed> =>
    LocalStorageWrapper.update<unknown>(this.key, (found) =>
      change(this.soundOrNull(found)),
    ) as Promise<Changed>

  private soundOrNull(found: unknown): Value | null {
    return this.isSound(found) ? (found as Value) : null
  }
}

export const storedText = (key: string) => new StoredValue<string>(key, isText)
export const storedNumber = (key: string) => new StoredValue<number>(key, Number.isFinite)
export const storedFlag = (key: string) =>
  new StoredValue<boolean>(key, (found) => typeof found === 'boolean')

export const storedList = <Item>(key: string, isItem: Check) =>
  new StoredValue<Item[]>(key, (found) => Array.isArray(found) && found.every(isItem))

/** `isSound` looks at the fields without which the record would do harm. */
export const storedRecord = <Value extends object>(key: string, isSound: (fields: Fields) => boolean) =>
  new StoredValue<Value>(key, (found) => isRecord(found) && isSound(found))
