export { WidgetOnBoarding as default } from './WidgetOnBoarding'
