/*
 * Describes the demo station's live stream. Name and thumbnail derive from the station's id, and
 * the timestamp is set once, when the module is first loaded, not at each request.
 */
import { demo } from '@stations/demo'
import { mockUuid } from '../../mockUuid'

/**
 * The handler for this response has the same id in its URL.
 */
const { id } = demo.config.propertyConfig
const stream = 'http://content.brakmont.example/resources/video/live.m3u8'

/** The station is on air, and not in an ad break. */
export const MOCK_VIDEO_STATUS_RESPONSE = {
  streamId: mockUuid('57e4a000', 1),
  qlmPropertyId: 'kpal-port-alden',
  streamIdentifierName: id,
  streamType: 'STANDARD',
  streamName: `${id}_PROD`,
  streamStatus: 'RUNNING',
  playbackUrl: stream,
  distributionUrl: stream,
  thumbnailUrl: `https://content.brakmont.example/live-thumbnails/${id}.jpg`,
  assetId: 'k8Lq2vXw_Ht5-Rn0ZpA3sd',
  liveStatusTimestamp: new Date().toISOString(),
  isInAdBreak: false,
  liveStatus: true,
  hasNexusEnabled: true,
  isLive: true,
  nexus: { liveStatus: true },
}
