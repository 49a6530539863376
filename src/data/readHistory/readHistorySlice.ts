import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { createAppSlice } from '../createAppSlice'

const NAMESPACE = '@readHistory'
const LONGEST_HISTORY = 500

/** The newest stand last; a story that is read again counts as new. */
const withStory = (history: string[], uuid: string) =>
  [...history.filter((read) => read !== uuid), uuid].slice(-LONGEST_HISTORY)

/** The uuids of the stories that the reader has opened. */
export const readHistorySlice = createAppSlice({
  name: NAMESPACE,
  initialState: { readHistoryList: [] as string[] },
  reducers: (create) => ({
    /** For the story screen, when it shows a story. */
    addToReadHistory: create.asyncThunk(
      (uuid: string) =>
        LocalStorageWrapper.update<string[]>(NAMESPACE, (stored) => withStory(stored ?? [], uuid)),
      {
        fulfilled: (state, { payload }) => {
          state.readHistoryList = payload
        },
      },
    ),
    syncReadHistoryFromLocalStorage: create.asyncThunk(() => LocalStorageWrapper.get<string[]>(NAMESPACE), {
      fulfilled: (state, { payload }) => {
        state.readHistoryList = payload ?? []
      },
    }),
  }),
  selectors: { selectReadHistoryList: (state) => state.readHistoryList },
})

export const { addToReadHistory, syncReadHistoryFromLocalStorage } = readHistorySlice.actions
export const { selectReadHistoryList } = readHistorySlice.selectors
