export * from './share'
export * from './ShareButton'
