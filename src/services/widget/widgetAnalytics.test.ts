/*
 * Tests the widget's analytics through the events that the simulator records, with flags placed in
 * `localStorage` as if the widget had written them. Both stores are emptied before each test,
 * because a leftover tracked flag would suppress the install event.
 */
import { selectBundleId } from '@/config'
import { simulator } from '@/platform/simulator.web'
import { handleWidgetInstallAnalytics, handleWidgetTapAnalytics, isWidgetDeeplinkUrl } from '.'

const story = 'https://www.example.com/news/a-story'
const logged = async () => {
  // The handlers do not wait for `logEvent`, so a timer turn lets pending promises settle before
  // the list is read.
  await new Promise((resolve) => setTimeout(resolve))
  return simulator.lists.analytics ?? []
}

beforeEach(() => {
  localStorage.clear()
  simulator.lists = {}
})

it("logs a tap and removes the widget's parameters from the link", async () => {
  const cleaned = handleWidgetTapAnalytics(`${story}?b=2&source=widget&title=Rain+%26+wind&a=1`)
  expect(cleaned).toBe(`${story}?b=2&a=1`)
  expect(await logged()).toEqual([
    {
      event: 'app_widget_clicked',
      params: expect.objectContaining({
        content_name: 'Rain & wind',
        content_url: cleaned,
        click_section: 'Top Stories Widget',
      }),
    },
  ])
})

// The substring check accepts all three links, even `widget2`, but logging needs the exact source
// and a title that is not empty.
it.each([`${story}?source=widget`, `${story}?source=widget&title=`, `${story}?source=widget2&title=Rain`])(
  'leaves %s unchanged and logs no tap',
  async (url) => {
    expect(isWidgetDeeplinkUrl(url)).toBe(true)
    expect(handleWidgetTapAnalytics(url)).toBe(url)
    expect(await logged()).toEqual([])
  },
)

it('logs the installation once, and only after the widget has reported it', async () => {
  await handleWidgetInstallAnalytics()
  expect(await logged()).toEqual([])

  localStorage.setItem(`group.${selectBundleId()}/widget_installed`, 'true')
  await handleWidgetInstallAnalytics()
  // The first call has stored the tracked flag, so this one returns before logging.
  await handleWidgetInstallAnalytics()
  expect(await logged()).toEqual([
    {
      event: 'app_widget_install',
      params: expect.objectContaining({ content_type: 'Top Stories Widget', station: 'KPAL' }),
    },
  ])
})
