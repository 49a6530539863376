/*
 * Checks the address that `getPageUrl` builds for a page, as a table of inputs and exact results.
 */
import { getPageUrl } from './getPageUrl'

// A slash at the end is removed, unless it directly follows the host. `/arts&culture/a=b` contains
// `&` and `=` but no `?`, so the parameter still starts with `?`.
test.each([
  ['https://www.example.com/news/', 'https://www.example.com/news?app=true'],
  ['https://www.example.com/', 'https://www.example.com/?app=true'],
  ['https://www.example.com', 'https://www.example.com?app=true'],
  ['https://www.example.com/news?page=2', 'https://www.example.com/news?page=2&app=true'],
  ['https://www.example.com/news?', 'https://www.example.com/news??app=true'],
  ['http://www.example.com/news/', 'http://www.example.com/news/?app=true'],
  ['https://www.example.com/news/#a=1', 'https://www.example.com/news?app=true#a=1'],
  ['see https://www.example.com/news', 'https://www.example.com/news?app=true'],
  ['https://www.example.com/arts&culture/a=b', 'https://www.example.com/arts&culture/a=b?app=true'],
  [
    'http://www.example.com/?to=https://a.example/b',
    'http://www.example.com/?to=https://a.example/b&app=true',
  ],
  [' https://www.example.com/news/ ', 'https://www.example.com/news?app=true'],
])('%s loads as %s', (uri, address) => expect(getPageUrl(uri)).toBe(address))
