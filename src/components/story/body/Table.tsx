import { TChildrenRenderer, type CustomBlockRenderer, type TNode } from '@native-html/render'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { sidewaysStrip } from '@/components/kit/sidewaysStrip'
import { readSpan } from './tableCells'

/** Of a column that holds a long word, measured by the size of the letters; with less room the table scrolls. */
const COLUMN_WIDTH = 7.5

const rowsOf = (part: TNode): readonly TNode[] =>
  part.tagName === 'tr' ? [part] : part.children.flatMap(rowsOf)

/** A cell, beside others as wide as the columns that it spans. */
export const TableCell: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => (
  <TDefaultRenderer {...props} style={[props.style, { flex: readSpan(props.tnode.attributes.colspan) }]} />
)

/** A table below its caption, which stays while the reader moves a wide table sideways. */
export const Table: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { fontScale } = useWindowDimensions()
  const { children, styles } = props.tnode
  const columnWidth = COLUMN_WIDTH * Number(styles.nativeTextFlow.fontSize) * fontScale
  const isCaption = ({ tagName }: TNode) => tagName === 'caption'
  const columns = Math.max(0, ...rowsOf(props.tnode).map((row) => row.children.length))
  return (
    <TDefaultRenderer {...props}>
      <TChildrenRenderer tchildren={children.filter(isCaption)} />
      <ScrollView {...sidewaysStrip} showsHorizontalScrollIndicator contentContainerStyle={{ flexGrow: 1 }}>
        <View style={{ flexGrow: 1, width: columns * columnWidth }}>
          <TChildrenRenderer tchildren={children.filter((part) => !isCaption(part))} />
        </View>
      </ScrollView>
    </TDefaultRenderer>
  )
}
