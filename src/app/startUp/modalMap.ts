import type { ModalMap } from '@/components/kit/modal'
import { ModalTypes } from '@/data/modal'
import { ConnectedAppBlockingModal } from './AppBlockingModal'
import { SampleModal } from './SampleModal'

/** Component that `ConnectedModalCanvas` shows above the app for each type of modal. */
export const modalMap: ModalMap = {
  [ModalTypes.APP_DEPRECATION]: ConnectedAppBlockingModal,
  [ModalTypes.SAMPLE]: SampleModal,
  [ModalTypes.APP_UPGRADE]: ConnectedAppBlockingModal,
  [ModalTypes.CCPA]: ConnectedAppBlockingModal,
  [ModalTypes.IDFA]: ConnectedAppBlockingModal,
}
