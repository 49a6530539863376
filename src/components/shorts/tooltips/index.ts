export * from './ShortsTooltip'
export { noteTogglePlace } from './togglePlace'
export * from './VideoShortsBottomNavTooltip'
