import { ld } from '../flagClient'
import { selectCommonPath } from './assets'
import { fileUrls } from './fileUrls'

export const selectStoryConfig = () => ld.get('storyConfig')
export const selectStoryTagsConfig = () => ld.get('storyTagsConfig')
export const selectNumberOfRelatedStoryTopics = () => selectStoryTagsConfig()?.numberOfTopics
export const selectCommentingActiveDays = () => ld.get('commentingActiveDays')
export const selectCommentsIconUrl = () => ld.get('storyConfig').commentsIcon
export const selectCommentsCtaIconUrl = () => ld.get('storyConfig').commentsCtaIcon
export const selectListenIconUrl = () => ld.get('audioPlayerConfig').icons.headphonesIconUrl
export const selectNowPlayingIconUrl = () => ld.get('audioPlayerConfig').icons.waveformIconUrl
export const selectReadAloudControlIcons = () => ld.get('audioPlayerConfig').icons.android
export const selectCloseIcon = () => ld.get('closeIcon')
export const selectStoryTeaserIcons = () =>
  fileUrls(`${selectCommonPath()}/graphics/story`, { galleryIcon: 'Gallery.svg', videoIcon: 'Video.svg' })
