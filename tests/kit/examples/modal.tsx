/*
 * Shows the app's modal in two ways: opened through the store inside a connected canvas, and
 * rendered directly with a long body. Both use the same dialog, which either dismisses itself or
 * writes the type of the pressed action into its title. In the canvas, the dispatched modal type
 * picks the dialog from the modal map.
 */
import { useState } from 'react'
import { Text, View } from 'react-native'
import { Button, ChipsButton, type ButtonProps } from '@/components/kit/buttons'
import { BelowModal, ButtonDirectionType, ConnectedModalCanvas, UiModal } from '@/components/kit/modal'
import { selectStationLogoImageUrl } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { ModalTypes, setCurrentModalType, setModalVisible } from '@/data/modal'
import { selectModalTheme } from '@/data/theme'
import type { Example } from '../Example'

/**
 * The trailing space keeps the repeated sentences apart; 20 copies of 49 characters give 980.
 */
const LONG_BODY = 'This version can no longer show the latest news. '.repeat(20)

/**
 * The props are spread last, so a containerStyle from the caller replaces the height and margin
 * together instead of merging with them.
 */
const ModalButton = (props: ButtonProps) => (
  <ChipsButton containerStyle={{ height: 44, margin: 8 }} {...props} />
)
const ModalTextButton = (props: ButtonProps) => <Button linkButton className="m-2" {...props} />

function Dialog({
  body,
  direction,
  dismissModal,
}: {
  body: string
  direction?: string
  dismissModal?: () => void
}) {
  const theme = useAppSelector(selectModalTheme)
  // An empty value falls back to the default title. Pressing Update makes the title 'STORE'; Not
  // now makes it 'CLOSE' only when no dismissModal was given.
  const [pressed, setPressed] = useState('')
  return (
    <UiModal
      stationLogoUrl={selectStationLogoImageUrl()}
      theme={theme}
      title={pressed || 'Time to update'}
      body={body}
      buttonDirection={direction}
      actions={[
        { text: 'Update', style: 'button', type: 'STORE' },
        { text: 'Not now', type: 'CLOSE' },
      ]}
      ButtonComponent={ModalButton}
      TextButtonComponent={ModalTextButton}
      onPress={({ type }) => (type === 'CLOSE' && dismissModal ? dismissModal() : setPressed(type))}
    />
  )
}

const ShortDialog = ({ dismissModal }: { dismissModal: () => void }) => (
  <Dialog body="A newer version is waiting for you." dismissModal={dismissModal} />
)

function Canvas() {
  const dispatch = useAppDispatch()
  // Sets the type before the visibility, so the canvas is not asked to show a modal while the type
  // is still the previous one.
  const show = () => {
    dispatch(setCurrentModalType(ModalTypes.APP_UPGRADE))
    dispatch(setModalVisible(true))
  }
  return (
    <View className="min-h-96 flex-1 p-4">
      <BelowModal>
        <View className="items-start">
          <Button title="Show" linkButton onPress={show} />
          <Button title="Make visible only" linkButton onPress={() => dispatch(setModalVisible(true))} />
          <Text className="text-text">Below the dialog</Text>
        </View>
      </BelowModal>
      <ConnectedModalCanvas modalMap={{ [ModalTypes.APP_UPGRADE]: ShortDialog }} />
    </View>
  )
}

export const examples: Example[] = [
  { name: 'modal canvas', render: () => <Canvas /> },
  {
    name: 'modal, stacked buttons and a long text',
    render: () => (
      <View className="h-full min-h-[600px]">
        <Dialog body={LONG_BODY} direction={ButtonDirectionType.VERTICAL} />
      </View>
    ),
  },
]
