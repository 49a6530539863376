import { TNodeChildrenRenderer, type CustomBlockRenderer, type TNode } from '@native-html/render'
import { cloneElement } from 'react'
import { withoutQuery } from '@/lib/urls'
import { AD_UNIT, COMMENTS_CTA, EMBED } from './elements'

const isText = ({ tagName }: TNode) => ![EMBED, AD_UNIT, COMMENTS_CTA].includes(tagName ?? '')

/** A film stays the same one with another caption, or when its broadcast takes longer. */
function contentOf({ tagName, attributes }: TNode): string {
  const film = attributes['data-url']
  return JSON.stringify([tagName, film ? withoutQuery(film) : attributes])
}

/**
 * The blocks of a story. Those that are no text are known by what they hold, not by their place: when the story is
 * corrected above them, a film plays on and an ad stays.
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
