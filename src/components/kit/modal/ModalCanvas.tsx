/*
 * Puts one dialog on top of the app, chosen by the modal type in the Redux store. The connected
 * component reads type and visibility from the store and supplies setters that dispatch. The plain
 * component looks up the dialog in the map and gives it `dismissModal`, which writes back through
 * those setters.
 */
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  selectCurrentModalType,
  selectModalVisible,
  setCurrentModalType,
  setModalVisible,
  type ModalType,
} from '@/data/modal'

export type ModalMap = { [type in ModalType]?: ComponentType<{ dismissModal: () => void }> }

type ModalCanvasProps = {
  modalMap: ModalMap
  modalType: ModalType | null
  modalVisible: boolean
  setModalVisible: (isVisible: boolean) => void
  setCurrentModalType: (type: ModalType | null) => void
}

/** Shows the dialog of the current type above the whole app. */
export function ModalCanvas({
  modalMap,
  modalType,
  modalVisible,
  setModalVisible,
  setCurrentModalType,
}: ModalCanvasProps) {
  if (!modalVisible || modalType === null) return null

  // The map's keys are optional, so this can be undefined. The check before `<Dialog>` matters,
  // because React throws when it renders an undefined component.
  const Dialog = modalMap[modalType]
  // Resetting the type too means that visibility alone can't bring the dismissed dialog back.
  const dismissModal = () => {
    setModalVisible(false)
    setCurrentModalType(null)
  }
  return (
    <View style={styles.canvas} role="dialog" aria-modal>
      {Dialog && <Dialog dismissModal={dismissModal} />}
    </View>
  )
}

export function ConnectedModalCanvas({ modalMap }: { modalMap: ModalMap }) {
  const dispatch = useAppDispatch()
  return (
    <ModalCanvas
      modalMap={modalMap}
      modalType={useAppSelector(selectCurrentModalType)}
      modalVisible={useAppSelector(selectModalVisible)}
      setModalVisible={(isVisible) => dispatch(setModalVisible(isVisible))}
      setCurrentModalType={(type) => dispatch(setCurrentModalType(type))}
    />
  )
}

const styles = StyleSheet.create({
  canvas: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 1000,
    elevation: 1000,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
