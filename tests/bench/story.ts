import { compareWithPlain } from './compareWithPlain'
import { collectStory } from './inPage'

/** Measures a long story with an embed of every kind. */
void compareWithPlain({
  name: 'story',
  path: '/kit/#story body',
  scroller: 'story',
  height: 844,
  collect: collectStory,
})
