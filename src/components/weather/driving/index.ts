export { DrivingConditionsWidget } from './DrivingConditionsWidget'
