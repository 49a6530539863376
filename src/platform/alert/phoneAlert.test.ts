/*
 * Checks how alerts are counted on the phone. `Alert.alert` is mocked, so the test itself calls
 * the handlers that Android would call.
 */
import { Alert } from 'react-native'
import type * as OnPhone from '.'

const { openAlerts, showAlert } = jest.requireActual<typeof OnPhone>('./index.ts')

it('counts an alert as open until a button closes it or the next alert cancels it', () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue()
  const cancel = jest.fn()
  showAlert('first', '', [{ text: 'Delete' }, { text: 'Cancel', style: 'cancel', onPress: cancel }])
  showAlert('second', '', [{ text: 'OK' }])
  const [first, second] = alert.mock.calls
  // Dismissal runs the cancel button's handler, so one of the two alerts stays open.
  first?.[3]?.onDismiss?.()
  expect(cancel).toHaveBeenCalledTimes(1)
  expect(openAlerts.isAny()).toBe(true)
  second?.[2]?.[0]?.onPress?.()
  expect(openAlerts.isAny()).toBe(false)
})
