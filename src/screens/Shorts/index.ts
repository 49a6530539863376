export { ShortsScreen as default } from './ShortsScreen'
