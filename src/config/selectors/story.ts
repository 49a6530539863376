import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { selectCommonPath } from './assets'
import { fileUrls } from './fileUrls'
import { steady } from './steady'

export const selectStoryConfig = () => ld.get('storyConfig')
export const selectStoryTagsConfig = () => ld.get('storyTagsConfig')
export const selectNumberOfRelatedStoryTopics = () => selectStoryTagsConfig()?.numberOfTopics
export const selectCommentingActiveDays = () => ld.get('commentingActiveDays')
export const selectCommentsIconUrl = () => ld.get('storyConfig').commentsIcon
export const selectCommentsCtaIconUrl = () => ld.get('storyConfig').commentsCtaIcon

const audioIcons = () => ld.get('audioPlayerConfig').icons ?? defaultRemoteConfig.audioPlayerConfig.icons
export const selectListenIconUrl = () => audioIcons().headphonesIconUrl
export const selectNowPlayingIconUrl = () => audioIcons().waveformIconUrl
export const selectReadAloudControlIcons = () => audioIcons().android
export const selectCloseIcon = () => ld.get('closeIcon')
export const selectStoryTeaserIcons = steady(() =>
  fileUrls(`${selectCommonPath()}/graphics/story`, { galleryIcon: 'Gallery.svg', videoIcon: 'Video.svg' }),
)
