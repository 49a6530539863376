export type { EmbedSettings } from './EmbedSettings'
export { renderEmbed } from './renderEmbed'
