export * from './mapStoryDataToModel'
export { service } from './service'
export type { Story, StoryImage, StoryTag, StoryVideo } from './Story'
export { cleanRawRichText } from '@/lib/richText'
