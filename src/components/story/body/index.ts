export { StoryBody } from './StoryBody'
