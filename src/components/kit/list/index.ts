export { List, type ListProps, type ListRef } from './List'
export { InViewAwareList } from './InViewAwareList'
export { isAtTop } from './useStayAtTop'
export { UISectionList, type SectionListTheme } from './UISectionList'
