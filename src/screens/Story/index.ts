export { StoryScreen as default } from './StoryScreen'
