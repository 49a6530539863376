import { TChildrenRenderer, type CustomBlockRenderer, type TNode } from '@native-html/render'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useStoryBody } from './StoryBodyContext'

/** Width of a digit as a fraction of the font size. */
const DIGIT_WIDTH = 0.6

/** Whether a list item is itself a list. Such an item gets no marker, because the inner list has its own markers. */
const isList = ({ tagName }: TNode) => tagName === 'ul' || tagName === 'ol'

/**
 * Returns the font size, line height and top padding of an item's first line. The marker gets the same values, so that
 * it is aligned with the line.
 */
function firstLineOf(item: TNode) {
  let line = item
  let paddingTop = 0
  while (line.type === 'block' && line.children[0]) {
    paddingTop += Number(line.getNativeStyles().paddingTop ?? 0)
    line = line.children[0]
  }
  const { fontSize = 16, lineHeight } = line.styles.nativeTextFlow
  return { fontSize: Number(fontSize), lineHeight, paddingTop }
}

/** List with a bullet or number beside the first line of each item. */
export const List: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { theme } = useStoryBody()
  const { fontScale } = useWindowDimensions()
  const { tagName, attributes, children } = props.tnode
  const first = Number.parseInt(attributes.start ?? '', 10)
  let next = Number.isNaN(first) ? 1 : first
  const markers = children.map((item) => {
    if (isList(item)) return ''
    return tagName === 'ol' ? `${next++}.` : '•'
  })
  const longest = Math.max(1, ...markers.map(({ length }) => length))

  return (
    <TDefaultRenderer {...props} style={[props.style, styles.list]}>
      <TChildrenRenderer
        tchildren={children}
        renderChild={({ key, childElement, childTnode, index }) => {
          const line = firstLineOf(childTnode)
          const minWidth = (longest - 0.5) * DIGIT_WIDTH * line.fontSize * fontScale
          return (
            <View key={key} style={styles.item}>
              <Text style={[styles.marker, theme.listsPrefixes, line, { minWidth }]}>{markers[index]}</Text>
              <View style={styles.content}>{childElement}</View>
            </View>
          )
        }}
      />
    </TDefaultRenderer>
  )
}

const styles = StyleSheet.create({
  list: { paddingLeft: 0 },
  item: { flexDirection: 'row' },
  marker: { marginRight: 16, textAlign: 'right' },
  content: { flex: 1 },
})
