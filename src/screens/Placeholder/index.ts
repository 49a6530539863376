export { Placeholder as default } from './Placeholder'
