import { selectBundleId, selectPropertyConfigId } from '@/config'
import { homeScreenWidget } from '@/platform/widget'
import { Events4, getAnalytics4 } from '../analytics'

const WIDGET_NAME = 'Top Stories Widget'

/** Logs the installation of the widget, once for each installation of the app. */
export async function handleWidgetInstallAnalytics(): Promise<void> {
  const group = `group.${selectBundleId()}`
  try {
    const installed = await homeScreenWidget.readShared(group, 'widget_installed')
    const tracked = await homeScreenWidget.readShared(group, 'widget_analytics_tracked')
    if (installed !== 'true' || tracked === 'true') return
    await homeScreenWidget.writeShared(group, 'widget_analytics_tracked', 'true')
    void getAnalytics4().logEvent(Events4.WidgetInstalled, {
      content_type: WIDGET_NAME,
      station: selectPropertyConfigId(),
    })
  } catch {
    // If the storage fails, log nothing, as if the widget were not installed.
  }
}

export const isWidgetDeeplinkUrl = (url: string) => url.includes('source=widget')

/** Logs a tap on a story in the widget. Returns the link without the parameters that the widget has added. */
export function handleWidgetTapAnalytics(url: string): string {
  const link = new URL(url)
  const title = link.searchParams.get('title')
  if (link.searchParams.get('source') !== 'widget' || !title) return url

  link.searchParams.delete('source')
  link.searchParams.delete('title')
  void getAnalytics4().logEvent(Events4.WidgetClicked, {
    content_name: title,
    content_url: link.href,
    click_section: WIDGET_NAME,
  })
  return link.href
}
