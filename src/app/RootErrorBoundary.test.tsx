/*
 * Follows one failure through the boundary: report, button, rejected restart, second render.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { simulator } from '@/platform/simulator.web'
import { appUpdates } from '@/platform/updates'
import { RootErrorBoundary } from './RootErrorBoundary'

test('reports an app that fails to render, and renders it again if it cannot restart', async () => {
  // Keeps the expected render error, which React logs, out of the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const restart = jest.spyOn(appUpdates, 'restart').mockRejectedValue(new Error('The app cannot restart'))
  function News() {
    // Fails until a restart has been attempted, so only a render after the button press can
    // succeed.
    if (restart.mock.calls.length === 0) throw new Error('No news')
    return 'The news'
  }
  render(
    <RootErrorBoundary>
      <News />
    </RootErrorBoundary>,
  )
  expect(simulator.lists.errors).toMatchObject([{ category: 'App Level Error', message: 'No news' }])
  fireEvent.click(screen.getByRole('button'))
  expect(await screen.findByText('The news')).toBeTruthy()
})
