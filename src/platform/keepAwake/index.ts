import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'

/** Keeps the screen on while at least one owner needs it. Each owner has its own id. */
export const keepAwake = {
  // If Android or the browser refuses the request, the screen dims as usual.
  start: (owner: string) => activateKeepAwakeAsync(owner).catch(() => {}),
  stop: (owner: string) => deactivateKeepAwake(owner).catch(() => {}),
}
