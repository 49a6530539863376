export { BelowModal } from './BelowModal'
export { ConnectedModalCanvas, type ModalMap } from './ModalCanvas'
export { ButtonDirectionType, UiModal, type ModalAction } from './UiModal'
export { UiParentModal } from './UiParentModal'
