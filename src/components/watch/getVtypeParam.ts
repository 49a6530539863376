import { AdsVideoType } from '@/data/ads'

const TYPES = [
  ['Live National Broadcast', AdsVideoType.LIVE_NATIONAL],
  ['Live Broadcast', AdsVideoType.LIVE_BROADCAST],
  ['Live Event Broadcast', AdsVideoType.LIVE_EVENT],
  ['Lodestar_Bulletin_247', AdsVideoType.LIVE_HEADLINE],
] as const

/** Derives the video type for the ad server from the video's analytics label. */
export const getVtypeParam = (label: string): AdsVideoType =>
  TYPES.find(([text]) => label.includes(text))?.[1] ?? AdsVideoType.VOD
