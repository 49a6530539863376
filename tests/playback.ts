import { expect, type Locator } from '@playwright/test'

/** Playback position of a player's video, in seconds, and whether the video is paused. */
export const getPlayback = (player: Locator): Promise<{ time: number; isPaused: boolean }> =>
  player
    .locator('video')
    .last()
    .evaluate((video: HTMLVideoElement) => ({ time: video.currentTime, isPaused: video.paused }))

export async function expectPlaying(player: Locator) {
  const { time } = await getPlayback(player)
  await expect.poll(async () => (await getPlayback(player)).time).toBeGreaterThan(time + 0.3)
}

export const expectPaused = (player: Locator) =>
  expect.poll(async () => (await getPlayback(player)).isPaused).toBe(true)
