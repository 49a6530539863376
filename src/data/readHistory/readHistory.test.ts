/*
 * Runs the history's thunks against separate stores that share one persistent storage, so a second
 * store stands for a restarted app. A new store has an empty list until the sync thunk has read
 * the stored one.
 */
import { configureStore } from '@reduxjs/toolkit'
import { addToReadHistory, readHistorySlice, selectReadHistoryList, syncReadHistoryFromLocalStorage } from '.'

/** Creates a store without the development checks, which log warnings for 500 dispatches in a row. */
const start = () =>
  configureStore({
    reducer: { [readHistorySlice.reducerPath]: readHistorySlice.reducer },
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
  })

test('keeps the latest 500 stories without duplicates, even after a restart', async () => {
  const store = start()
  const uuids = Array.from({ length: 501 }, (_, at) => `story-${at}`)
  // All 502 updates start at once, so none may overwrite another. `story-500` pushes out
  // `story-0`, then the repeated `story-1` moves to the end: 499 stories from `story-2` on, plus
  // `story-1`, make 500.
  await Promise.all([...uuids, 'story-1'].map((uuid) => store.dispatch(addToReadHistory(uuid))))

  const history = selectReadHistoryList(store.getState())
  expect(history).toEqual([...uuids.slice(2), 'story-1'])

  const restarted = start()
  await restarted.dispatch(syncReadHistoryFromLocalStorage())
  expect(selectReadHistoryList(restarted.getState())).toEqual(history)
})

test.each(['{}', '"story-1"', '[null]', '{half'])(
  'treats the damaged history %s as empty, and adds stories again',
  async (text) => {
    localStorage.setItem('@readHistory', text)
    const store = start()
    await store.dispatch(syncReadHistoryFromLocalStorage())
    expect(selectReadHistoryList(store.getState())).toEqual([])
    await store.dispatch(addToReadHistory('story-2'))
    expect(selectReadHistoryList(store.getState())).toEqual(['story-2'])
  },
)
