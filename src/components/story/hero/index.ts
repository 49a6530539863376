export { HeroSection } from './HeroSection'
