/*
 * Supplies the settings and icons of the story page, mostly by laying served values over the app's
 * own defaults. Single icons fall back one by one, while objects are merged field by field.
 * Selectors that build an object are wrapped in `memoizeSelector`, whereas those that pick one
 * field from a merged object are not.
 */
import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { selectCommonPath } from './assets'
import { fileUrls } from './fileUrls'
import { memoizeSelector } from './memoizeSelector'
import { withDefaults } from './withDefaults'

const { storyConfig, audioPlayerConfig } = defaultRemoteConfig

export const selectStoryConfig = () => ld.get('storyConfig')
export const selectStoryTagsConfig = withDefaults('storyTagsConfig')
export const selectNumberOfRelatedStoryTopics = () => selectStoryTagsConfig().numberOfTopics
export const selectCommentingActiveDays = () => ld.get('commentingActiveDays')
/**
 * `??` replaces only null and undefined, so a served empty string is kept.
 */
export const selectCommentsIconUrl = () => ld.get('storyConfig').commentsIcon ?? storyConfig.commentsIcon
export const selectCommentsCtaIconUrl = () =>
  ld.get('storyConfig').commentsCtaIcon ?? storyConfig.commentsCtaIcon

/**
 * The merge is shallow: a served `android` object replaces the default one as a whole, even if it
 * has fewer icons.
 */
const audioIcons = () => ({ ...audioPlayerConfig.icons, ...ld.get('audioPlayerConfig').icons })
export const selectListenIconUrl = () => audioIcons().headphonesIconUrl
export const selectNowPlayingIconUrl = () => audioIcons().waveformIconUrl
/**
 * Spreads the default Android icons first, to restore those that the shallow merge in `audioIcons`
 * drops.
 */
export const selectReadAloudControlIcons = memoizeSelector(() => ({
  ...audioPlayerConfig.icons.android,
  ...audioIcons().android,
}))
export const selectCloseIcon = () => ld.get('closeIcon')
export const selectStoryTeaserIcons = memoizeSelector(() =>
  fileUrls(`${selectCommonPath()}/graphics/story`, { galleryIcon: 'Gallery.svg', videoIcon: 'Video.svg' }),
)
