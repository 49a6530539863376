/*
 * Checks which section is reported for a page. An absolute URL gives its first path segment, and
 * the second only if a third follows; without a URL, the action source decides.
 */
import { getLoginPromptShownDimensions } from './getLoginPromptShownDimensions'

it.each([
  ['https://www.example.com/news/local/new-ferry', null, 'news', 'local'],
  ['https://www.example.com/news/local', 'me_screen', 'news', ''],
  ['/news/local/new-ferry', 'me_screen', '', ''],
  [undefined, 'me_screen', 'Me', ''],
  [undefined, 'app_start_screen', 'AuthStartScreen', ''],
  [undefined, null, '', ''],
])(
  'for a login sheet above the page %s, opened from %s, reports the section "%s" and the subsection "%s"',
  (url, source, contentGroup, contentGroupSection) => {
    // Imitates a navigator whose current route, at index 0, carries the URL.
    const navigation = { getState: () => ({ index: 0, routes: [{ params: { url } }] }) as never }
    expect(getLoginPromptShownDimensions('all', navigation, source)).toEqual({
      identityPromptType: 'app_login_drawer',
      contentGroup,
      contentGroupSection,
    })
  },
)
