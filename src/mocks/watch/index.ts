export * from './programGuide'
