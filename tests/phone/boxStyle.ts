/*
 * Translates the style of a simulated view into calls on its Yoga layout node. Three tables map
 * style names to setters: `lengths` for sizes and distances, `numbers` for plain factors and
 * `choices` for keywords. `applyStyle` looks up each style in them, then handles the few that need
 * more than one value or depend on the kind of view. Styles without an entry, such as colours,
 * don't affect the layout and are passed over.
 */
import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
  type Node,
} from 'yoga-layout/load'
import { isList, type View } from './view'

type Length = number | `${number}%`

/**
 * The keys are the endings of style names, so `marginTop` leads to `Top`, and plain `margin` to
 * the empty key, which means all edges.
 */
const EDGES = {
  '': Edge.All,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Top: Edge.Top,
  Bottom: Edge.Bottom,
  Left: Edge.Left,
  Right: Edge.Right,
  Start: Edge.Start,
  End: Edge.End,
}

const lengths: Record<string, (box: Node, value: Length) => void> = {
  width: (box, value) => box.setWidth(value),
  height: (box, value) => box.setHeight(value),
  minWidth: (box, value) => box.setMinWidth(value),
  minHeight: (box, value) => box.setMinHeight(value),
  maxWidth: (box, value) => box.setMaxWidth(value),
  maxHeight: (box, value) => box.setMaxHeight(value),
  flexBasis: (box, value) => box.setFlexBasis(value),
  gap: (box, value) => box.setGap(Gutter.All, value),
  rowGap: (box, value) => box.setGap(Gutter.Row, value),
  columnGap: (box, value) => box.setGap(Gutter.Column, value),
}
// Adds the styles that exist once per edge. For example, `Top` gives `marginTop`, `paddingTop`,
// `borderTopWidth` and `top`, while the empty key gives `margin`, `padding`, `borderWidth` and
// `inset`.
for (const [name, edge] of Object.entries(EDGES)) {
  lengths[`margin${name}`] = (box, value) => box.setMargin(edge, value)
  lengths[`padding${name}`] = (box, value) => box.setPadding(edge, value)
  lengths[`border${name}Width`] = (box, value) => box.setBorder(edge, Number(value))
  // Leaves out Horizontal and Vertical, which end in "al" and have no position style of that name.
  if (!/al$/.test(name)) lengths[name.toLowerCase() || 'inset'] = (box, value) => box.setPosition(edge, value)
}

const numbers: Record<string, (box: Node, value: number) => void> = {
  flex: (box, value) => box.setFlex(value),
  flexGrow: (box, value) => box.setFlexGrow(value),
  flexShrink: (box, value) => box.setFlexShrink(value),
}

/** Returns the layout engine's constant for a style value, for example `SpaceBetween` for 'space-between'. */
const choiceOf = (values: object, word: string) =>
  (values as Record<string, number>)[word.replace(/(?:^|-)(.)/g, (_, letter: string) => letter.toUpperCase())]

const choices: Record<string, (box: Node, word: string) => void> = {
  flexDirection: (box, word) => box.setFlexDirection(choiceOf(FlexDirection, word)!),
  // Yoga spells its constant `NoWrap`, but 'nowrap' becomes `Nowrap`, which isn't found. The
  // fallback covers this case.
  flexWrap: (box, word) => box.setFlexWrap(choiceOf(Wrap, word) ?? Wrap.NoWrap),
  justifyContent: (box, word) => box.setJustifyContent(choiceOf(Justify, word)!),
  alignItems: (box, word) => box.setAlignItems(choiceOf(Align, word)!),
  alignSelf: (box, word) => box.setAlignSelf(choiceOf(Align, word)!),
  alignContent: (box, word) => box.setAlignContent(choiceOf(Align, word)!),
  display: (box, word) => box.setDisplay(choiceOf(Display, word)!),
}

/**
 * Accepts finite numbers and percentages such as '50%'. Strings such as '12px' or '12' are
 * rejected, and so is NaN.
 */
const isLength = (value: unknown): value is Length =>
  Number.isFinite(value) || /^-?[\d.]+%$/.test(String(value))

/** Applies a view's style to its layout node. Reports invalid lengths, which Android would silently ignore. */
export function applyStyle(box: Node, view: View, onFault: (fault: string) => void) {
  const { name, props } = view
  for (const [key, value] of Object.entries(props)) {
    if (value === null || value === undefined) continue
    if (key in choices) choices[key]!(box, String(value))
    if (key in numbers) numbers[key]!(box, Number(value))
    if (!(key in lengths)) continue
    // 'auto' is valid but not a length. For a margin, it is set on the edge named by the rest of
    // the key, so `marginLeft` gives `Left`. For other styles, the node keeps its default.
    if (isLength(value)) lengths[key]!(box, value)
    else if (value !== 'auto') onFault(`${name}: a phone makes nothing of ${key} ${JSON.stringify(value)}`)
    else if (key.startsWith('margin'))
      box.setMarginAuto(EDGES[key.slice('margin'.length) as keyof typeof EDGES])
  }
  // Accepts a number or a fraction: '16/9' gives 16 / 9, about 1.78, while 1.5 has no second part
  // and is divided by 1.
  if (props.aspectRatio) {
    const [across, down = 1] = String(props.aspectRatio).split('/').map(Number)
    box.setAspectRatio(across! / down)
  }
  if (props.position === 'absolute') box.setPositionType(PositionType.Absolute)
  // Lists scroll even if their style doesn't say so. Their content may be longer than the box
  // itself.
  if (isList(view) || props.overflow === 'scroll') box.setOverflow(Overflow.Scroll)
}
