import { TChildrenRenderer, type CustomBlockRenderer, type TNode } from '@native-html/render'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useStoryBody } from './StoryBodyContext'

/** Of a digit, measured by the size of the letters. */
const DIGIT_WIDTH = 0.6

/** Many authors put a list straight into a list: it has markers of its own. */
const isList = ({ tagName }: TNode) => tagName === 'ul' || tagName === 'ol'

/** How the first line of an item looks, and how far below the item's upper edge it stands. */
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

/** A list with its dots or numbers, each beside the first line of its item. */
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
