export { Button, type ButtonProps } from './Button'
export { ChipsButton } from './ChipsButton'
