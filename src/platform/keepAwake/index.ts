import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'

/** Keeps the screen on while at least one owner, named by an id of its own, wants it. */
export const keepAwake = {
  // A phone or browser that refuses just dims its screen as usual.
  start: (owner: string) => activateKeepAwakeAsync(owner).catch(() => {}),
  stop: (owner: string) => deactivateKeepAwake(owner).catch(() => {}),
}
