import {
  Align,
  Edge,
  FlexDirection,
  Justify,
  loadYoga,
  MeasureMode,
  PositionType,
  type Node,
} from 'yoga-layout/load'
import { applyStyle } from './boxStyle'
import { device } from './device'
import { sizeOfText } from './textSize'
import { isField, isSwitch, isText, isToolbar, isWindow, type Box, type View } from './view'

/** Finds the toolbar of a screen, but not that of a nested screen. */
function toolbarOf(view: View, depth = 0): View | undefined {
  if (isToolbar(view)) return view
  if (depth > 3 || (depth > 0 && view.name === 'RNSScreenStack')) return undefined
  for (const child of view.children) {
    const found = toolbarOf(child, depth + 1)
    if (found) return found
  }
  return undefined
}

/** Applies the layout that Android controls: full-screen windows, and a screen's toolbar with a centred title. */
function applySystem(box: Node, view: View) {
  const { name, props } = view
  if (/^RNS(Modal)?Screen$/.test(name)) {
    const toolbar = toolbarOf(view)
    if (toolbar && !toolbar.props.hidden) box.setPadding(Edge.Top, device.statusBar + device.toolbar)
  }
  if (isWindow(view) || isToolbar(view)) {
    box.setPositionType(PositionType.Absolute)
    box.setPosition(Edge.Left, 0)
    box.setPosition(Edge.Top, isToolbar(view) ? device.statusBar : 0)
    box.setWidth(device.width)
  }
  if (isWindow(view)) box.setHeight(device.height)
  if (isToolbar(view)) {
    box.setMinHeight(props.hidden ? 0 : device.toolbar)
    box.setFlexDirection(FlexDirection.Row)
    box.setJustifyContent(Justify.SpaceBetween)
    box.setAlignItems(Align.Center)
    box.setPadding(Edge.Horizontal, 16)
  }
  if (name === 'RNSScreenStackHeaderSubview' && props.type === 'center') box.setMarginAuto(Edge.Horizontal)
}

/** Size of a text, switch or text field: these have no child views to lay out. */
function sizeOf(view: View, room: number) {
  if (isText(view)) return sizeOfText(view, room)
  if (isSwitch(view)) return { width: 47, height: 27 }
  return { width: Math.min(room, device.width), height: (view.props.fontSize ?? 14) * 1.2 }
}

/** Lays out views with Yoga, the layout engine of React Native. */
export async function createLayout(onFault: (fault: string) => void) {
  const yoga = await loadYoga()

  function boxOf(view: View, boxes: Map<View, Node>): Node {
    const box = yoga.Node.create()
    boxes.set(view, box)
    applyStyle(box, view, onFault)
    applySystem(box, view)
    if (isText(view) || isField(view) || isSwitch(view)) {
      box.setMeasureFunc((width, mode) => sizeOf(view, mode === MeasureMode.Undefined ? Infinity : width))
    } else view.children.forEach((child, nth) => box.insertChild(boxOf(child, boxes), nth))
    return box
  }

  /** Returns the position of each view relative to its parent. */
  return function layOut(roots: View[]): Map<View, Box> {
    const boxes = new Map<View, Node>()
    const screen = yoga.Node.create()
    roots.forEach((root, nth) => screen.insertChild(boxOf(root, boxes), nth))
    screen.calculateLayout(device.width, device.height)
    const places = new Map(
      [...boxes].map(([view, box]) => {
        const { left: x, top: y, width, height } = box.getComputedLayout()
        return [view, { x, y, width, height }]
      }),
    )
    screen.freeRecursive()
    return places
  }
}
