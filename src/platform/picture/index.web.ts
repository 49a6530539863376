export * from './Picture.web'
