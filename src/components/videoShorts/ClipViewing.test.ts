/*
 * Feeds one viewing into the collector and reads the resulting event from the simulated analytics.
 */
import { waitFor } from '@testing-library/react'
import { simulator } from '@/platform/simulator.web'
import { ClipViewing } from './ClipViewing'

it('reports a completion of 100 % for a clip that was played to its end', async () => {
  const viewing = new ClipViewing()
  viewing.setDuration(12.1)
  viewing.trackTime(12.095)
  viewing.report(1)
  // Completion uses the exact duration: 12.095 / 12.1 rounds to 100 %, whereas the rounded 12
  // would give 101 %.
  const params = { content_duration: '12', content_position: '12.095', content_completion: '100' }
  await waitFor(() => expect(simulator.lists.analytics).toMatchObject([{ event: 'video_play', params }]))
})
