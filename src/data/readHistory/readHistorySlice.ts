import { createAppSlice } from '../createAppSlice'
import { stored } from '../stored'

const MAX_HISTORY_LENGTH = 500

/** Adds a story at the end of the history. If the history already contains the story, moves it to the end. */
const addStory = (history: string[], uuid: string) =>
  [...history.filter((read) => read !== uuid), uuid].slice(-MAX_HISTORY_LENGTH)

/** Ids of the stories that the reader has opened, latest last. */
export const readHistorySlice = createAppSlice({
  name: '@readHistory',
  initialState: { readHistoryList: [] as string[] },
  reducers: (create) => ({
    addToReadHistory: create.asyncThunk(
      (uuid: string) => stored.READ_HISTORY.update((history) => addStory(history ?? [], uuid)),
      {
        fulfilled: (state, { payload }) => {
          state.readHistoryList = payload
        },
      },
    ),
    syncReadHistoryFromLocalStorage: create.asyncThunk(stored.READ_HISTORY.get, {
      fulfilled: (state, { payload }) => {
        state.readHistoryList = payload ?? []
      },
    }),
  }),
  selectors: { selectReadHistoryList: (state) => state.readHistoryList },
})

export const { addToReadHistory, syncReadHistoryFromLocalStorage } = readHistorySlice.actions
export const { selectReadHistoryList } = readHistorySlice.selectors
