import { test } from './fixtures'

test('each tab opens', async ({ reader }) => {
  await reader.sees('BREAKING')
  await reader.press('Watch')
  await reader.sees('SEE FULL SCHEDULE')
  await reader.press('Weather')
  await reader.sees(/feels like/i)
  await reader.press('Me')
  await reader.sees('App Settings')
})
