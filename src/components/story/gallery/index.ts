export * from './buildGalleryMedia'
export type { GalleryImage, GalleryMediaItem, GalleryVideo } from './GalleryMediaItem'
export * from './GalleryEmbed'
