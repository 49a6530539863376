import { TNodeChildrenRenderer, type CustomBlockRenderer, type TNode } from '@native-html/render'
import { cloneElement } from 'react'
import { withoutQuery } from '@/lib/urls'
import { AD_UNIT, COMMENTS_CTA, EMBED } from './elements'

const isText = ({ tagName }: TNode) => ![EMBED, AD_UNIT, COMMENTS_CTA].includes(tagName ?? '')

/**
 * Identifies a block by its content. For a video only the URL counts, because its caption and the end of its broadcast
 * can change.
 */
function contentOf({ tagName, attributes }: TNode): string {
  const film = attributes['data-url']
  return JSON.stringify([tagName, film ? withoutQuery(film) : attributes])
}

/**
 * Renders the blocks of a story. Blocks other than text get a key from their content, so that a video keeps playing and
 * an ad stays when the story is corrected above them.
 */
export const Body: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const contents = props.tnode.children.map((block) => (isText(block) ? null : contentOf(block)))
  return (
    <TDefaultRenderer {...props}>
      <TNodeChildrenRenderer
        tnode={props.tnode}
        renderChild={({ childElement, index }) => {
          const key = contents[index]
          return key && contents.indexOf(key) === index ? cloneElement(childElement, { key }) : childElement
        }}
      />
    </TDefaultRenderer>
  )
}
