export { getTogglePillWidth, Toggle } from './Toggle'
