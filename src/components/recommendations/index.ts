export * from './openOwnPage'
export * from './SettingsTaboolaOverrideGroup'
export * from './SettingsTaboolaOverrideWall'
export * from './TaboolaWall'
