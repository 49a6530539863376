import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { createAppSlice } from '../createAppSlice'

const NAMESPACE = '@readHistory'
const LONGEST_HISTORY = 500

type ReadHistoryState = { readHistoryList: string[] }

const DEFAULT_STATE: ReadHistoryState = { readHistoryList: [] }

/** The newest entries stand last; a story that is read again counts as new. */
const newest = (uuids: string[]) => [...new Set([...uuids].reverse())].slice(0, LONGEST_HISTORY).reverse()

let lastWrite: Promise<void> = Promise.resolve()

/** Writes one list after another, so that an older one never lands last. */
function store(readHistoryList: string[]): Promise<void> {
  const write = () => LocalStorageWrapper.set({ [NAMESPACE]: readHistoryList })
  lastWrite = lastWrite.then(write, write)
  return lastWrite
}

/** The uuids of the stories that the reader has opened. */
export const readHistorySlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => ({
    /** For the story screen, when it shows a story. */
    addToReadHistory: create.asyncThunk(
      (_uuid: string, { getState }) =>
        store((getState() as { [NAMESPACE]: ReadHistoryState })[NAMESPACE].readHistoryList),
      {
        pending: (state, { meta }) => {
          state.readHistoryList = newest([...state.readHistoryList, meta.arg])
        },
      },
    ),
    syncReadHistoryFromLocalStorage: create.asyncThunk(() => LocalStorageWrapper.get<string[]>(NAMESPACE), {
      fulfilled: (state, { payload }) => {
        state.readHistoryList = newest([...(payload ?? []), ...state.readHistoryList])
      },
    }),
  }),
  selectors: { selectReadHistoryList: (state) => state.readHistoryList },
})

export const { addToReadHistory, syncReadHistoryFromLocalStorage } = readHistorySlice.actions
export const { selectReadHistoryList } = readHistorySlice.selectors
