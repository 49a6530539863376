import { stubModule } from './stubModule'

/** Simulates the recommendation service's SDK. Its native view stays empty here. */
export function createRecommendations(onFault: (fault: string) => void) {
  /** Units that let the app open the station's own stories. By default, the SDK opens them, too. */
  const unitsOfApp = new Set<string>()

  const module = stubModule({
    getClassicPage: (url: string) => url,
    build: async (_: string, placement: string) => placement,
    setShouldHandleOrganicClicks(_: string, unit: string, isHandled: boolean) {
      if (!isHandled) unitsOfApp.add(unit)
    },
    fetchContent(_: string, unit: string) {
      if (!unitsOfApp.has(unit)) onFault(`stories in "${unit}" would open twice`)
    },
  })
  return { modules: { TBLRNTTurboModule: module } }
}
