import { createAdUnitPath, getTopicSection } from './topicSection'

it.each([
  ['High School Sports', 'High School Sports', '/topic/High-School Sports'],
  ['R&B', 'R%26B', '/topic/R&B'],
  ['100% C#? 1+1', '100%25 C%23%3F 1%2B1', '/topic/100%-C#? 1+1'],
])('the path of the topic %p contains the whole name', (title, encoded, adUnitPath) => {
  expect(getTopicSection(title)).toEqual({
    title,
    section: `/topic/${title}/`,
    path: `/topic/${encoded}/`,
  })
  expect(createAdUnitPath(title)).toBe(adUnitPath)
})
