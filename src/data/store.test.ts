/*
 * Checks the app's shared `store`, not a fresh one, so state set by one test is still there in the
 * next.
 */
import { simulator } from '@/platform/simulator.web'
import {
  ModalTypes,
  selectModalOnPress,
  setCurrentModalType,
  setModalOnPress,
  setModalVisible,
} from './modal'
import { quillmarkApi } from './quillmarkApi'
import { store } from './store'

test("the store keeps the function of the modal's button, without a warning", () => {
  // Redux Toolkit reports values that can't be serialized through `console.error`.
  const complaint = jest.spyOn(console, 'error').mockImplementation()
  const onPress = jest.fn()
  store.dispatch(setModalOnPress(onPress))
  store.dispatch(setCurrentModalType(ModalTypes.CCPA))
  // The check inspects the state after these actions too, so the path of the function must be
  // ignored, not just the action that stores it.
  store.dispatch(setModalVisible(true))
  store.dispatch(setModalVisible(false))
  expect(selectModalOnPress(store.getState())).toBe(onPress)
  expect(complaint).not.toHaveBeenCalled()
})

test('queries treat the app as unfocused while it is in the background', () => {
  const isFocused = () => store.getState()[quillmarkApi.reducerPath].config.focused
  expect(isFocused()).toBe(true)
  simulator.send('appState', 'background')
  expect(isFocused()).toBe(false)
  simulator.send('appState', 'active')
  expect(isFocused()).toBe(true)
})
