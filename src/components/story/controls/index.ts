export { StoryControl } from './StoryControl'
export { StoryControls } from './StoryControls'
