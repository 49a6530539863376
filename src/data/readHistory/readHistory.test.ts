import { configureStore } from '@reduxjs/toolkit'
import { addToReadHistory, readHistorySlice, selectReadHistoryList, syncReadHistoryFromLocalStorage } from '.'

/** Without the development checks, which complain of 500 dispatches at once. */
const start = () =>
  configureStore({
    reducer: { [readHistorySlice.reducerPath]: readHistorySlice.reducer },
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
  })

test('keeps the newest 500 stories, each once, also over a restart', async () => {
  const store = start()
  const uuids = Array.from({ length: 501 }, (_, at) => `story-${at}`)
  await Promise.all([...uuids, 'story-1'].map((uuid) => store.dispatch(addToReadHistory(uuid))))

  const history = selectReadHistoryList(store.getState())
  expect(history).toEqual([...uuids.slice(2), 'story-1'])

  const restarted = start()
  await restarted.dispatch(syncReadHistoryFromLocalStorage())
  expect(selectReadHistoryList(restarted.getState())).toEqual(history)
})

test.each(['{}', '"story-1"', '[null]', '{half'])(
  'damaged to %s, it counts as empty, and grows again',
  async (text) => {
    localStorage.setItem('@readHistory', text)
    const store = start()
    await store.dispatch(syncReadHistoryFromLocalStorage())
    expect(selectReadHistoryList(store.getState())).toEqual([])
    await store.dispatch(addToReadHistory('story-2'))
    expect(selectReadHistoryList(store.getState())).toEqual(['story-2'])
  },
)
