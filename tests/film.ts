import { expect, type Locator } from '@playwright/test'

/** Playback position of a player's video, in seconds, and whether the video is paused. */
export const filmOf = (player: Locator): Promise<{ time: number; isPaused: boolean }> =>
  player
    .locator('video')
    .last()
    .evaluate((film: HTMLVideoElement) => ({ time: film.currentTime, isPaused: film.paused }))

export async function expectPlaying(player: Locator) {
  const { time } = await filmOf(player)
  await expect.poll(async () => (await filmOf(player)).time).toBeGreaterThan(time + 0.3)
}

export const expectPaused = (player: Locator) =>
  expect.poll(async () => (await filmOf(player)).isPaused).toBe(true)
