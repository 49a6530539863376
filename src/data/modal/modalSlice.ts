/*
 * Keeps the state of the app's single modal in the store: whether it shows, which type it is and
 * what its button does. Each of the three has its own action and selector, and no action touches
 * the other two fields. To open a modal, callers therefore set type and handler as well as
 * visibility.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

export const NAMESPACE = '@modal'

/**
 * The first type is 0, which is falsy. Compare `currentModalType` with null to find out whether a
 * type is set.
 */
export const ModalTypes = { APP_DEPRECATION: 0, SAMPLE: 1, APP_UPGRADE: 2, CCPA: 3, IDFA: 4 } as const

export type ModalType = (typeof ModalTypes)[keyof typeof ModalTypes]

type ModalState = {
  modalVisible: boolean
  currentModalType: ModalType | null
  /** Called when the reader presses the modal's button. It is the only function in the store. */
  onPress: (() => void) | null
}

export const DEFAULT_STATE: ModalState = { modalVisible: false, currentModalType: null, onPress: null }

/** The modal that covers the app until the reader presses its button. */
export const modalSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => ({
    SET_MODAL_VISIBLE: create.reducer((state, { payload }: PayloadAction<boolean>) => {
      // Hiding the modal keeps its type and handler until other actions replace them.
      state.modalVisible = payload
    }),
    SET_CURRENT_MODAL_TYPE: create.reducer(
      (state, { payload }: PayloadAction<ModalState['currentModalType']>) => {
        state.currentModalType = payload
      },
    ),
    SET_MODAL_ON_PRESS: create.reducer((state, { payload }: PayloadAction<ModalState['onPress']>) => {
      state.onPress = payload
    }),
  }),
  selectors: {
    selectModalVisible: (state) => state.modalVisible,
    selectCurrentModalType: (state) => state.currentModalType,
    selectModalOnPress: (state) => state.onPress,
  },
})

export const {
  SET_MODAL_VISIBLE: setModalVisible,
  SET_CURRENT_MODAL_TYPE: setCurrentModalType,
  SET_MODAL_ON_PRESS: setModalOnPress,
} = modalSlice.actions
export const { selectModalVisible, selectCurrentModalType, selectModalOnPress } = modalSlice.selectors
