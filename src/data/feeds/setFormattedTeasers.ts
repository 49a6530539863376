/*
 * Derives a section's displayed list from the store: it marks the teasers already read, builds the
 * list from them and the given options, and stores the result only if it differs. Teasers and read
 * history are read at the time of the dispatch, so a later change to either shows only after
 * another dispatch.
 */
import { createAsyncThunk } from '@reduxjs/toolkit'
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'
import { selectPpid } from '../ppid/ppidSlice'
import { selectReadHistoryList } from '../readHistory'
import type { RootState } from '../rootReducer'
import { buildFeedList, type NativeAdOptions } from './buildFeedList'
import {
  NAMESPACE,
  selectCuratedAndRegularTeasers,
  selectFormattedTeasers,
  setFormattedTeasersState,
} from './feedsSlice'
import type { SectionConfig } from './Teaser'
import { addReadStateToTeasers } from './transformRemoteTeasers'

export type RebuildOptions = NativeAdOptions & { sectionConfig: SectionConfig }

/** Rebuilds a section's displayed list. Unchanged items keep their object identity, and so does an unchanged list. */
export const setFormattedTeasers = createAsyncThunk<void, RebuildOptions, { state: RootState }>(
  `${NAMESPACE}/setFormattedTeasers`,
  (options, { dispatch, getState }) => {
    const state = getState()
    const { section } = options.sectionConfig
    const teasers = addReadStateToTeasers(
      selectCuratedAndRegularTeasers(state, section),
      selectReadHistoryList(state),
    )
    const shown = selectFormattedTeasers(state, section)
    const built = buildFeedList({ ...options, teasers, publisherProvidedID: selectPpid(state) })
    // Returns `shown` itself when the contents are equal, so the identity check below works as a
    // comparison of contents and spares subscribers a needless update.
    const list = copyWithStructuralSharing(shown, built)
    if (list !== shown) dispatch(setFormattedTeasersState(list, section))
  },
)
