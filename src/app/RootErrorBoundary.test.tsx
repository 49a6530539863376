import { fireEvent, render, screen } from '@testing-library/react'
import { simulator } from '@/platform/simulator.web'
import { appUpdates } from '@/platform/updates'
import { RootErrorBoundary } from './RootErrorBoundary'

test('an app that cannot be drawn is reported, and can be drawn again where it cannot be started anew', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const restart = jest.spyOn(appUpdates, 'restart').mockRejectedValue(new Error('Not here'))
  function News() {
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
