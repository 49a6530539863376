import type { Parser } from '@/lib/parsers'
import { LocalStorageWrapper } from './LocalStorageWrapper'

/** A single value that the app stores on the device. A stored value of another type counts as missing. */
export class StoredValue<Value> {
  constructor(
    readonly key: string,
    private readonly kind: Parser<Value>,
  ) {}

  get = async (): Promise<Value | null> => this.kind(await LocalStorageWrapper.get(this.key)) ?? null

  set = (value: Value | null | undefined): Promise<void> => LocalStorageWrapper.set({ [this.key]: value })

  /** Stores and returns the result of `change`. Concurrent updates don't overwrite each other. */
  update = <Changed extends Value | null>(change: (stored: Value | null) => Changed): Promise<Changed> =>
    LocalStorageWrapper.update<unknown>(this.key, (found) =>
      change(this.kind(found) ?? null),
    ) as Promise<Changed>
}
