export * from '../http'
export * from './NetworkImpl'
