export { BelowModal } from './BelowModal'
export { ConnectedModalCanvas, type ModalMap } from './ModalCanvas'
export { ButtonDirectionType, UiModal } from './UiModal'
