/** Props of a native view. Only props whose type the simulation relies on are listed. */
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
  /** Images only. */
  source?: { headers?: Record<string, string> }[]
  transform?: Record<string, number | string>[]
  accessibilityState?: { disabled?: boolean }
  onClick?: boolean
  onStartShouldSetResponder?: boolean
}

/** Native view that React Native has created. An update creates a new object with the same tag. */
export type View = {
  tag: number
  name: string
  props: Props
  /** Identifies the view's component. React Native expects it with every event. */
  handle: unknown
  children: View[]
}

export type Box = { x: number; y: number; width: number; height: number }

export const isText = ({ name }: View) => name === 'RCTText' || name === 'RCTSelectableText'
export const isField = ({ name }: View) => name.includes('TextInput')
export const isSwitch = ({ name }: View) => name.includes('Switch')
export const isList = ({ name }: View) => /ScrollView$/.test(name)
export const isImage = ({ name }: View) => name.includes('ExpoImage')
export const isPager = ({ name }: View) => name.includes('ViewPager')
/** True for modals. They cover the whole app, wherever they are in the view tree. */
export const isWindow = ({ name }: View) => name.includes('ModalHostView')
export const isToolbar = ({ name }: View) => name === 'RNSScreenStackHeaderConfig'
/** True for views that handle presses. Parents that only track touches have no `onClick`. */
export const isButton = ({ props }: View) => props.onClick === true

/** Text of a view, without the content of other views that are embedded in the text. */
export const textOf = (view: View): string =>
  view.name === 'RCTRawText'
    ? (view.props.text ?? '')
    : view.children
        .filter(({ name }) => name.includes('Text'))
        .map(textOf)
        .join('')

export const nameOf = (view: View) =>
  view.props.testID || view.props.accessibilityLabel || (isText(view) ? textOf(view) : view.name)
