/*
 * Checks the analytics fields of a video and flattens them into parameters for an event, or
 * rejects them as a whole.
 */
import type { AnalyticsParams } from '@/services/analytics'
import type { VideoAnalyticsFields } from './VideoAnalyticsFields'

const STRING_FIELDS = ['content_name', 'content_url', 'content_type', 'content_id', 'screen_path'] as const
const NUMBER_FIELDS = [
  'content_duration',
  'content_position',
  'content_completion',
  'content_seeks',
  'content_pauses',
  'content_resumes',
  'content_mutes',
  'content_fullscreens',
  'content_shares',
  'content_ad_errors',
] as const

/** Converts the fields to event parameters. Returns undefined when a field is missing, such as the title. */
export function analyticsSchema(fields: VideoAnalyticsFields): AnalyticsParams | undefined {
  // An empty string passes. Undefined, NaN and infinity don't, and neither does a number given as
  // text, because `Number.isFinite` converts nothing.
  const isComplete =
    STRING_FIELDS.every((name) => typeof fields[name] === 'string') &&
    NUMBER_FIELDS.every((name) => Number.isFinite(fields[name]))
  if (!isComplete) return undefined
  // Watched seconds are rounded up, so 12.1 becomes '13'. The other numbers keep their fractions.
  return {
    ...Object.fromEntries(STRING_FIELDS.map((name) => [name, fields[name]])),
    ...Object.fromEntries(NUMBER_FIELDS.map((name) => [name, String(fields[name])])),
    content_status: fields.content_status,
    video_seconds: String(Math.ceil(fields.video_seconds)),
  }
}
