export type { EmbedSettings } from './EmbedSettings'
export { FittedPicture } from './FittedPicture'
export { renderEmbed } from './renderEmbed'
