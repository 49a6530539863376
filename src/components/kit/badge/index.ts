export { Badge } from './Badge'
export { BadgeAside } from './BadgeAside'
export { BadgeIcon } from './BadgeIcon'
export { BadgeText } from './BadgeText'
