/*
 * Checks the analytics event that `GalleryFullScreen` logs on closing, with the inner gallery
 * replaced by a single button.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { emptyVideoFields, type VideoAnalyticsFields, type VideoPlayerProps } from '@/components/video'
import { store } from '@/data/store'
import { simulator } from '@/platform/simulator.web'
import { GalleryFullScreen } from './GalleryFullScreen'

/**
 * Jest moves `jest.mock` above the imports and only lets its factory use outer variables whose
 * names start with `mock`.
 */
let mockFields: VideoAnalyticsFields
jest.mock('./UiGallery', () => ({
  UiGallery({
    setCustomVideoFields,
    onClose,
  }: Pick<VideoPlayerProps, 'setCustomVideoFields'> & { onClose(): void }) {
    // The fields must arrive before the close, because closing reads the latest ones.
    const watchAndClose = () => {
      setCustomVideoFields?.(mockFields)
      onClose()
    }
    return <button onClick={watchAndClose}>Close</button>
  },
}))

it('logs a video when the gallery closes, but only if the reader has watched it', async () => {
  simulator.lists = { analytics: [] }
  const onClose = jest.fn()
  render(
    <Provider store={store}>
      <GalleryFullScreen media={[]} selectedIndex={0} onSelectIndex={() => {}} onClose={onClose} />
    </Provider>,
  )
  // Position 0 must log nothing, 12.5 one event. The mocked `onClose` leaves the gallery mounted,
  // so the button can be clicked twice.
  for (const position of [0, 12.5]) {
    mockFields = { ...emptyVideoFields, content_name: 'Seals', content_position: position }
    fireEvent.click(await screen.findByText('Close'))
  }
  expect(onClose).toHaveBeenCalledTimes(2)
  const params = { station: 'KPAL', screen: 'Story', screen_type: 'Story', ...mockFields }
  // Matching an array also checks its length, so an event for position 0 would fail here.
  await waitFor(() => expect(simulator.lists.analytics).toMatchObject([{ event: 'video_play', params }]))
})
