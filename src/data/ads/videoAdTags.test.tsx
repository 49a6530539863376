/*
 * Checks the tags for story videos, video shorts and audio ads by rendering their hooks against
 * the shared store. `read` splits a tag into its query and its nested custom parameters, so that
 * each can be checked separately. Single lookups are mocked where a test needs a certain token, a
 * failure or an answer that never comes.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { advertisingId } from '@/platform/advertisingId'
import { UID2Client } from '@/platform/uid2'
import { simulator } from '@/platform/simulator.web'
import { setPpid, updateUID } from '../ppid'
import { store } from '../store'
import type { Story } from '../story'
import { AdsVideo, AdsVideoType, useAdTagGenerator, useAudioAdTagUrl, useVideoShortsAdTagUrl } from '.'

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
/**
 * The last keyword ends in half of a surrogate pair, on which `encodeURIComponent` throws. The tag
 * is expected to contain U+FFFD in its place.
 */
const story = {
  url: 'https://www.example.com/article/news/local/harbor/410-7f3a',
  keywords: ["O'Neil's", 'weather', 'storm \ud83c'],
} as Story

const useStoryTag = () => {
  const { generateAdTag, hasFetchedAdTrackingInfo } = useAdTagGenerator(story, '/7419/KPAL/News_App/Home')
  return { url: generateAdTag(AdsVideoType.VOD, AdsVideo.HERO), isComplete: hasFetchedAdTrackingInfo }
}

function read(tag: string) {
  const query = new URL(tag).searchParams
  return { query, custom: new URLSearchParams(query.get('cust_params') ?? '') }
}

beforeEach(() => {
  store.dispatch(setPpid('ppid-1'))
})

test("a story's ad tag contains the video, the device and the reader", async () => {
  jest.spyOn(UID2Client, 'getAdvertisingToken').mockResolvedValueOnce('token==')
  const { result } = renderHook(useStoryTag, { wrapper })
  // No lookup has finished at the first render, so the tag has an empty device id.
  expect(read(result.current.url).query.get('rdid')).toBe('')
  await waitFor(() => expect(result.current.isComplete).toBe(true))

  const { query, custom } = read(result.current.url)
  expect(Object.fromEntries(query)).toMatchObject({
    sz: '1x1|640x480',
    iu: '/7419/KPAL/News_App/Home',
    url: story.url,
    vpos: 'preroll',
    rdid: await advertisingId.getId(),
    is_lat: '0',
    ppid: 'ppid-1',
  })
  expect(Object.fromEntries(custom)).toMatchObject({
    kw: "ONeil's,weather,storm \ufffd",
    slug: '410-7f3a',
    vtype: 'VOD',
    video: 'Hero',
    pos: '1',
  })
  // The token is appended after the URL has been built, so its `==` stays unescaped at the very
  // end.
  expect(result.current.url).toMatch(/&uid2=token==$/)
})

test('an open screen updates its ad tag when the reader signs in, signs out or limits ad tracking', async () => {
  const { result } = renderHook(useStoryTag, { wrapper })
  await act(() => updateUID('robin.hale@reader.example'))
  expect(result.current.url).toMatch(/&uid2=.+$/)
  // The new lookup overwrites the stored token, and `useAdTags` adds `uid2` only for a token that
  // is not empty.
  await act(() => updateUID(''))
  expect(result.current.url).not.toContain('uid2')

  expect(read(result.current.url).query.get('is_lat')).toBe('0')
  await act(async () => simulator.send('adTrackingLimited', true))
  expect(read(result.current.url).query.get('is_lat')).toBe('1')
  // The later tests use the same simulator, so the setting is restored.
  await act(async () => simulator.send('adTrackingLimited', false))
})

test('the ad tag counts as complete after three seconds, even if a lookup never finishes', async () => {
  jest.useFakeTimers()
  // This promise never settles, so only the timeout of 3000 ms can end the wait: the tag is
  // incomplete at 2900 ms and complete at 3100 ms.
  jest.spyOn(UID2Client, 'getAdvertisingToken').mockReturnValueOnce(new Promise(() => {}))
  const { result } = renderHook(useStoryTag, { wrapper })
  await act(() => jest.advanceTimersByTimeAsync(2900))
  expect(result.current.isComplete).toBe(false)
  await act(() => jest.advanceTimersByTimeAsync(200))
  expect(result.current.isComplete).toBe(true)
  // The experiment's lookup did finish, and its result was stored without waiting for the token.
  expect(read(result.current.url).custom.has('content_exp')).toBe(true)
  jest.useRealTimers()
})

test('a failed lookup ends the waiting time, and late results are still used', async () => {
  let answer = (_token: string) => {}
  const token = new Promise<string>((resolve) => (answer = resolve))
  jest.spyOn(UID2Client, 'getAdvertisingToken').mockReturnValueOnce(token)
  // One rejection rejects the whole `Promise.all`, so the wait ends while the token is still
  // pending.
  jest.spyOn(advertisingId, 'getId').mockRejectedValueOnce(new Error('No SDK'))
  const { result } = renderHook(useStoryTag, { wrapper })
  await act(async () => {})
  expect(result.current.isComplete).toBe(true)
  expect(result.current.url).not.toContain('uid2')
  // The token's own callback is still attached after the wait has ended, so a late answer reaches
  // the tag.
  await act(async () => answer('late'))
  expect(result.current.url).toMatch(/&uid2=late$/)
})

test('the video shorts and the audio ads have their own tags', async () => {
  const shorts = renderHook(useVideoShortsAdTagUrl, { wrapper }).result
  await waitFor(() => expect(shorts.current.hasFetchedAdTrackingInfo).toBe(true))
  const { query, custom } = read(shorts.current.adTagUrl)
  expect(query.get('pp')).toBe('vertical')
  expect(Object.fromEntries(custom)).toMatchObject({ page: 'videoshorts', width: '360', height: '480' })
  // The shorts leave `hasExperiment` at its default of false.
  expect(custom.has('content_exp')).toBe(false)

  const audio = renderHook(useAudioAdTagUrl, { wrapper }).result
  await act(async () => {})
  const tag = read(audio.current.getAudioAdTagUrl('/news/local', story.url))
  expect(tag.query.get('iu')).toMatch(/\/News_App\/news\/local$/)
  expect(Object.fromEntries(tag.custom)).toMatchObject({ kw: 'audioconfig', slug: '410-7f3a' })
  expect(audio.current.getAudioAdTagUrl()).not.toContain('ppid')
})
