export type { EmbedSettings } from './EmbedSettings'
export { FittedImage } from './FittedImage'
export { renderEmbed } from './renderEmbed'
