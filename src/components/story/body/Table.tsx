import { TChildrenRenderer, type CustomBlockRenderer, type TNode } from '@native-html/render'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { horizontalListProps } from '@/components/kit/horizontalList'
import { readSpan } from './tableCells'

/** Column width as a multiple of the font size, enough for a long word. If the columns don't fit, the table scrolls. */
const COLUMN_WIDTH = 7.5

const rowsOf = (part: TNode): readonly TNode[] =>
  part.tagName === 'tr' ? [part] : part.children.flatMap(rowsOf)

/** Table cell. Its share of the row's width is the number of columns that it spans. */
export const TableCell: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => (
  <TDefaultRenderer {...props} style={[props.style, { flex: readSpan(props.tnode.attributes.colspan) }]} />
)

/** Table below its caption. When the reader scrolls a wide table horizontally, the caption stays in place. */
export const Table: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { fontScale } = useWindowDimensions()
  const { children, styles } = props.tnode
  const columnWidth = COLUMN_WIDTH * Number(styles.nativeTextFlow.fontSize) * fontScale
  const isCaption = ({ tagName }: TNode) => tagName === 'caption'
  const columns = Math.max(0, ...rowsOf(props.tnode).map((row) => row.children.length))
  return (
    <TDefaultRenderer {...props}>
      <TChildrenRenderer tchildren={children.filter(isCaption)} />
      <ScrollView
        {...horizontalListProps}
        showsHorizontalScrollIndicator
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <View style={{ flexGrow: 1, width: columns * columnWidth }}>
          <TChildrenRenderer tchildren={children.filter((part) => !isCaption(part))} />
        </View>
      </ScrollView>
    </TDefaultRenderer>
  )
}
