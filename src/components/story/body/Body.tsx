import { TNodeChildrenRenderer, type CustomBlockRenderer, type TNode } from '@native-html/render'
import { cloneElement } from 'react'
import { AD_UNIT, COMMENTS_CTA, EMBED } from './elements'

const isText = ({ tagName }: TNode) => ![EMBED, AD_UNIT, COMMENTS_CTA].includes(tagName ?? '')

/**
 * The blocks of a story. Those that are no text are known by what they hold, not by their place: when the story is
 * corrected above them, a film plays on and an ad stays.
 */
export const Body: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const contents = props.tnode.children.map((block) =>
    isText(block) ? null : JSON.stringify([block.tagName, block.attributes]),
  )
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
