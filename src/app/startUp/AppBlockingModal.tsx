/*
 * Renders the blocking start-up dialogs from one component. `ConnectedAppBlockingModal` reads the
 * current modal type and its press handler from the store, looks up the texts and buttons in
 * `contents`, and passes them to `AppBlockingModal`. A press goes through `modalActionService`,
 * which does the work of the button and then calls the stored handler unless the action is a
 * blocking one.
 */
import { useMemo } from 'react'
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { Button, ChipsButton } from '@/components/kit/buttons'
import { UiModal } from '@/components/kit/modal'
import {
  selectCcpaModalConfig,
  selectDeprecationVersioningConfigModal,
  selectIdfaModalConfig,
  selectStationLogoImageUrl,
  selectUpgradeVersioningConfigModal,
  type PromptAction,
  type StartUpPrompt,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import { ModalTypes, selectCurrentModalType, selectModalOnPress, type ModalType } from '@/data/modal'
import { selectModalTheme } from '@/data/theme'
import { modalActionService } from './modalActionService'

type ModalTheme = ReturnType<typeof selectModalTheme>

type AppBlockingModalProps = Partial<StartUpPrompt> & {
  stationLogoUrl: string
  theme: ModalTheme
  modalActionService: (action: PromptAction) => void
}

type ActionButtonProps = { title: string; onPress: () => void }

const TextButton = (props: ActionButtonProps) => (
  <Button {...props} textClassName="text-base font-medium text-primary" />
)

/** Dialog that blocks the app until the reader presses a button that lets start-up continue. */
export function AppBlockingModal({
  title = '',
  body = '',
  actions,
  buttonDirection = 'HORIZONTAL',
  stationLogoUrl,
  theme,
  modalActionService,
}: AppBlockingModalProps) {
  // React treats a new component function as a different type and remounts its buttons. The memo
  // keeps the same function until the theme, direction or title changes.
  const ChipButton = useMemo(() => {
    const styles = generateChipStyles(theme, buttonDirection === 'HORIZONTAL')
    return function ChipButton(props: ActionButtonProps) {
      return (
        <ChipsButton
          {...props}
          testID={`${title}_${props.title}/base-button`}
          containerStyle={styles.container}
          textStyle={styles.text}
        />
      )
    }
  }, [theme, buttonDirection, title])

  return (
    <UiModal
      stationLogoUrl={stationLogoUrl}
      theme={theme}
      title={title}
      body={body}
      actions={actions}
      buttonDirection={buttonDirection}
      ButtonComponent={ChipButton}
      TextButtonComponent={TextButton}
      onPress={modalActionService}
    />
  )
}

/**
 * A type that shows this dialog needs an entry here as well as in `modalMap`. Without one, the
 * dialog gets no content and falls back to an empty title and body.
 */
const contents: Partial<Record<ModalType, () => Partial<StartUpPrompt>>> = {
  [ModalTypes.APP_DEPRECATION]: selectDeprecationVersioningConfigModal,
  [ModalTypes.APP_UPGRADE]: selectUpgradeVersioningConfigModal,
  [ModalTypes.CCPA]: selectCcpaModalConfig,
  [ModalTypes.IDFA]: selectIdfaModalConfig,
}

export function ConnectedAppBlockingModal() {
  const type = useAppSelector(selectCurrentModalType)
  const handler = useAppSelector(selectModalOnPress)
  // The selectors in `contents` take no arguments, so the store's state is not passed on. Running
  // them inside `useAppSelector` reads the content again when the store changes.
  const content = useAppSelector(() => (type === null ? undefined : contents[type]?.()))
  return (
    <AppBlockingModal
      {...content}
      stationLogoUrl={useAppSelector(selectStationLogoImageUrl)}
      theme={useAppSelector(selectModalTheme)}
      modalActionService={modalActionService(handler)}
    />
  )
}

/**
 * The theme is spread last, so its values replace the defaults here, such as the height of 44.
 * Buttons in a row get `flex: 1` to share the width equally; stacked buttons get no flex.
 */
function generateChipStyles(theme: ModalTheme, isInRow: boolean) {
  const container: ViewStyle = {
    flex: isInRow ? 1 : undefined,
    height: 44,
    minHeight: 44,
    marginVertical: 15,
    padding: 6,
    ...theme.chipBtnContainer,
  }
  const text: TextStyle = { fontSize: 15, fontWeight: '500', ...theme.chipBtnText }
  return StyleSheet.create({ container, text })
}
