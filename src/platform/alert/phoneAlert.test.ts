import { Alert } from 'react-native'
import type * as OnPhone from '.'

const { openAlerts, showAlert } = jest.requireActual<typeof OnPhone>('./index.ts')

it('counts an alert until it is answered, or closed by the next one', () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue()
  for (const title of ['first', 'second']) showAlert(title, '', [{ text: 'OK' }])
  const [first, second] = alert.mock.calls
  first?.[3]?.onDismiss?.()
  expect(openAlerts.isAny()).toBe(true)
  second?.[2]?.[0]?.onPress?.()
  expect(openAlerts.isAny()).toBe(false)
})
