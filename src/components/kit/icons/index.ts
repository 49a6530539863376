// Both icon components accept class names, so "text-text" gives an icon the colour of text.
export { IonIcon } from './IonIcon'
export { MaterialCommunityIcon } from './MaterialCommunityIcon'
