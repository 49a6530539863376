import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'

/** Keeps the screen on until every `owner` passed to `start` has been passed to `stop`. An owner is any unique id. */
export const keepAwake = {
  // If Android or the browser refuses the request, the screen dims as usual.
  start: (owner: string) => activateKeepAwakeAsync(owner).catch(() => {}),
  stop: (owner: string) => deactivateKeepAwake(owner).catch(() => {}),
}
