export * from './ShortsTooltip'
export * from './VideoShortsBottomNavTooltip'
