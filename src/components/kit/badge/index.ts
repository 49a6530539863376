export { Badge } from './Badge'
export { BadgeAside } from './BadgeAside'
export { BadgeText } from './BadgeText'
