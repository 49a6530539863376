import type { Kind } from '@/lib/kinds'
import { LocalStorageWrapper } from './LocalStorageWrapper'

/** One value that the app keeps on the device. What lies there in another shape counts as nothing stored. */
export class StoredValue<Value> {
  constructor(
    readonly key: string,
    private readonly kind: Kind<Value>,
  ) {}

  get = async (): Promise<Value | null> => this.kind(await LocalStorageWrapper.get(this.key)) ?? null

  set = (value: Value | null | undefined): Promise<void> => LocalStorageWrapper.set({ [this.key]: value })

  /** Stores what `change` makes of the stored value, and gives it back. No change undoes another's. */
  update = <Changed extends Value | null>(change: (stored: Value | null) => Changed): Promise<Changed> =>
    LocalStorageWrapper.update<unknown>(this.key, (found) =>
      change(this.kind(found) ?? null),
    ) as Promise<Changed>
}
