/** The properties that the stand-in itself reads; layout and SDKs have others. */
export type Props = {
  [name: string]: unknown
  testID?: string
  accessibilityLabel?: string
  text?: string
  color?: number
  backgroundColor?: number
  opacity?: number
  display?: string
  overflow?: string
  pointerEvents?: string
  zIndex?: number
  fontSize?: number
  lineHeight?: number
  numberOfLines?: number
  transform?: Record<string, number | string>[]
  accessibilityState?: { disabled?: boolean }
  onClick?: boolean
  onStartShouldSetResponder?: boolean
}

/** A native view as React Native asks for it. A change makes a new one with the same tag. */
export type View = {
  tag: number
  name: string
  props: Props
  /** By which React Native knows for which component an event is. */
  handle: unknown
  children: View[]
}

export type Box = { x: number; y: number; width: number; height: number }

export const isText = ({ name }: View) => name === 'RCTText' || name === 'RCTSelectableText'
export const isField = ({ name }: View) => name.includes('TextInput')
export const isSwitch = ({ name }: View) => name.includes('Switch')
export const isList = ({ name }: View) => /ScrollView$/.test(name)
export const isPicture = ({ name }: View) => name.includes('ExpoImage')
export const isPager = ({ name }: View) => name.includes('ViewPager')
/** It lies above the whole app, wherever it was written. */
export const isWindow = ({ name }: View) => name.includes('ModalHostView')
export const isToolbar = ({ name }: View) => name === 'RNSScreenStackHeaderConfig'
/** It takes presses: a parent that only follows them has no click. */
export const isButton = ({ props }: View) => props.onClick === true

/** Views can stand within a text; what they say is not part of it. */
export const textOf = (view: View): string =>
  view.name === 'RCTRawText'
    ? (view.props.text ?? '')
    : view.children
        .filter(({ name }) => name.includes('Text'))
        .map(textOf)
        .join('')

export const nameOf = (view: View) =>
  view.props.testID || view.props.accessibilityLabel || (isText(view) ? textOf(view) : view.name)
