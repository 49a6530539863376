export * from './placeholders'
