import type { AnalyticsParams } from '@/services/analytics'
import type { VideoAnalyticsFields } from './VideoAnalyticsFields'

const TEXTS = ['content_name', 'content_url', 'content_type', 'content_id', 'screen_path'] as const
const NUMBERS = [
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
  const isWhole =
    TEXTS.every((name) => typeof fields[name] === 'string') &&
    NUMBERS.every((name) => Number.isFinite(fields[name]))
  if (!isWhole) return undefined
  return {
    ...Object.fromEntries(TEXTS.map((name) => [name, fields[name]])),
    ...Object.fromEntries(NUMBERS.map((name) => [name, String(fields[name])])),
    content_status: fields.content_status,
    video_seconds: String(Math.ceil(fields.video_seconds)),
  }
}
