type DeepLinkController = (url: string) => Promise<void>

let controller: DeepLinkController = () => Promise.reject(new Error('No deep-link controller is connected'))

/** The app hands over what opens its links; whoever shows a link lies below it. */
export const connectDeepLinks = (connected: DeepLinkController) => {
  controller = connected
}

/** The one entry for every URL that the app is to open, absolute or relative to the station's site. */
export const deepLinkingController: DeepLinkController = (url) => controller(url)
