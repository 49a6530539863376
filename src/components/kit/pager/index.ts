export { Pager, type PagerProps } from './Pager'
export { pageSnap } from './PagingView'
