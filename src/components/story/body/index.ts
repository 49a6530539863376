export { StoryBody as default } from './StoryBody'
export { StoryBody, type StoryBodyProps } from './StoryBody'
export * from './StoryBody.styles'
