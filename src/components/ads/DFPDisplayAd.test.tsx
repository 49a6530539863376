/*
 * Renders the ad card with a mocked banner view that draws nothing and stores its latest props in
 * `banner`. The tests read those props to see what would be requested, and call the handlers among
 * them to play the part of the ads SDK. Each render replaces the props, so a test has to read
 * `banner` again after an update.
 */
import { act, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { AdSize } from '@/data/ads'
import { setPpid } from '@/data/ppid'
import { store } from '@/data/store'
import type { BannerAdViewProps } from '@/platform/ads'
import { DFPDisplayAd, type DFPDisplayAdProps } from './DFPDisplayAd'

let banner: BannerAdViewProps
jest.mock('@/platform/ads', () => ({
  hasBannerAds: true,
  BannerAdView: (props: BannerAdViewProps) => {
    banner = props
    return null
  },
}))
jest.mock('@/config', () => ({
  ...jest.requireActual('@/config'),
  // The zones differ, so a test can tell which size was looked up.
  selectQuorvexZoneIds: () => ({ mediumRectangle: 'zone-300', largeFlex: 'zone-600', banner: 'zone-50' }),
}))

const renderAd = (props: Partial<DFPDisplayAdProps> = {}) =>
  act(async () => {
    render(
      <Provider store={store}>
        <DFPDisplayAd adUnit="/1/News" strings={{ advertisement: 'Advertisement' }} {...props} />
      </Provider>,
    )
  })

it.each([
  { adSize: undefined, box: { width: 300, height: 250 }, zoneId: 'zone-300' },
  { adSize: AdSize.LARGE_FLEX, box: { width: 300, height: 600 }, zoneId: 'zone-600' },
  { adSize: AdSize.BANNER, box: { width: 320, height: 50 }, zoneId: 'zone-50' },
])('requests an ad of the size $adSize', async ({ adSize, box, zoneId }) => {
  // The tests in this file share one store, so this id stays set for those that follow.
  store.dispatch(setPpid('ppid-1'))
  await renderAd({ adSize, iabTags: { version: { segtax: 6 }, tags: [{ id: 'JLBCU7' }, { id: '483' }] } })
  expect(banner).toMatchObject({ zoneId, adUnitID: '/1/News', iabValues: 'JLBCU7,483', segtax: 6 })
  expect(banner.publisherProvidedID).toBe('ppid-1')
  expect(banner.style).toEqual([box, undefined])

  act(() => banner.onSizeChange?.({ width: 300, height: 250 }))
  // The reported 300 by 250 grows by 5 in each direction. As the later entry in the style array,
  // it overrides the box.
  expect(banner.style).toEqual([box, { width: 305, height: 255 }])
})

it('keeps the label when no ad loads', async () => {
  await renderAd({ adSize: AdSize.FLEX })
  // No load event follows, so the card must show its label without one.
  act(() => banner.onAdFailedToLoad?.(new Error('No ad')))
  expect(screen.queryByText('Advertisement')).not.toBeNull()
})

it('shows its label at once, but on the splash screen only after the ad has loaded', async () => {
  await renderAd()
  expect(screen.queryByText('Advertisement')).not.toBeNull()
  // This adds a second card beside the first, which is why its label differs. `banner` now holds
  // the props of the new one.
  await renderAd({ isSplash: true, strings: { advertisement: 'Sponsored by' } })
  expect(screen.queryByText('Sponsored by')).toBeNull()
  act(() => banner.onAdLoaded?.())
  expect(screen.queryByText('Sponsored by')).not.toBeNull()
})
