export * from './TaboolaWall'
