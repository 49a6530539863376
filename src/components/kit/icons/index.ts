// Both icon sets take class names, so "text-text" colours an icon like a text.
export { IonIcon } from './IonIcon'
export { MaterialCommunityIcon } from './MaterialCommunityIcon'
