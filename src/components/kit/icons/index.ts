// Class names such as "text-white" set the colour of both icon components.
export { IonIcon } from './IonIcon'
export { MaterialCommunityIcon } from './MaterialCommunityIcon'
