import { createAction, createReducer } from '@reduxjs/toolkit'

export const NAMESPACE = '@modal'
export const SET_MODAL_VISIBLE = '@modal/SET_MODAL_VISIBLE'
export const SET_CURRENT_MODAL_TYPE = '@modal/SET_CURRENT_MODAL_TYPE'
export const SET_MODAL_ON_PRESS = '@modal/SET_MODAL_ON_PRESS'

export const ModalTypes = { APP_DEPRECATION: 0, SAMPLE: 1, APP_UPGRADE: 2, CCPA: 3, IDFA: 4 } as const

export type ModalType = (typeof ModalTypes)[keyof typeof ModalTypes]

export type ModalState = {
  modalVisible: boolean
  currentModalType: ModalType | null
  /** What the modal's button calls: the one function that the store holds. */
  onPress: (() => void) | null
}

export const DEFAULT_STATE: ModalState = { modalVisible: false, currentModalType: null, onPress: null }

export const setModalVisible = createAction<boolean>(SET_MODAL_VISIBLE)
export const setCurrentModalType = createAction<ModalState['currentModalType']>(SET_CURRENT_MODAL_TYPE)
export const setModalOnPress = createAction<ModalState['onPress']>(SET_MODAL_ON_PRESS)

const reducer = createReducer(DEFAULT_STATE, (builder) =>
  builder
    .addCase(setModalVisible, (state, { payload }) => ({ ...state, modalVisible: payload }))
    .addCase(setCurrentModalType, (state, { payload }) => ({ ...state, currentModalType: payload }))
    .addCase(setModalOnPress, (state, { payload }) => ({ ...state, onPress: payload })),
)

export const modalSlice = {
  reducerPath: NAMESPACE,
  reducer,
  actions: { setModalVisible, setCurrentModalType, setModalOnPress },
} as const

type StateWithModal = { [NAMESPACE]: ModalState }

export const selectModalVisible = (state: StateWithModal) => state[NAMESPACE].modalVisible
export const selectCurrentModalType = (state: StateWithModal) => state[NAMESPACE].currentModalType
export const selectModalOnPress = (state: StateWithModal) => state[NAMESPACE].onPress
