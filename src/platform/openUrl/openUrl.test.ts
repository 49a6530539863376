import { openUrl } from '.'
import { simulator } from '../simulator'

test.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
  'blob:https://www.example.com/1',
  'file:///etc/hosts',
  '/news/local',
  '',
])('%j fails to open', async (url) => {
  await expect(openUrl(url)).rejects.toThrow()
  expect(simulator.lists.openedUrls).toBeUndefined()
})
