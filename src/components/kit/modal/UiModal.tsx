import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { UiParentModal, type UiParentModalProps } from './UiParentModal'

export const ButtonDirectionType = { VERTICAL: 'VERTICAL', HORIZONTAL: 'HORIZONTAL' } as const

type ModalAction = {
  text: string
  /** "button" selects `ButtonComponent`, any other value `TextButtonComponent`. */
  style?: string
}

type ActionButton = ComponentType<{ title: string; onPress: () => void }>

type UiModalProps<Action extends ModalAction> = Omit<UiParentModalProps, 'children'> & {
  /** A `ButtonDirectionType`. An unknown value stacks the buttons, like `VERTICAL`. */
  buttonDirection?: string
  actions?: Action[]
  ButtonComponent: ActionButton
  TextButtonComponent: ActionButton
  onPress: (action: Action) => void
}

/** Dialog with a button for each action. `onPress` receives the action of the pressed button. */
export function UiModal<Action extends ModalAction>({
  buttonDirection = ButtonDirectionType.HORIZONTAL,
  actions = [],
  ButtonComponent,
  TextButtonComponent,
  onPress,
  ...frameProps
}: UiModalProps<Action>) {
  return (
    <UiParentModal {...frameProps}>
      <View style={[styles.buttons, buttonDirection === ButtonDirectionType.HORIZONTAL && styles.row]}>
        {actions.map((action, index) => {
          const Component = action.style === 'button' ? ButtonComponent : TextButtonComponent
          return <Component key={index} title={action.text} onPress={() => onPress(action)} />
        })}
      </View>
    </UiParentModal>
  )
}

const styles = StyleSheet.create({
  buttons: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row' },
})
