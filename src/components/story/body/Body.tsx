import { TNodeChildrenRenderer, type CustomBlockRenderer, type TNode } from '@native-html/render'
import { cloneElement } from 'react'
import { withoutQuery } from '@/lib/urls'
import { AD_UNIT, COMMENTS_CTA, EMBED } from './elements'

const isText = ({ tagName }: TNode) => ![EMBED, AD_UNIT, COMMENTS_CTA].includes(tagName ?? '')

/**
 * Returns a string that identifies an embed or ad by its attributes. A video is identified by its URL alone, because
 * its caption and end time can change.
 */
function contentOf({ tagName, attributes }: TNode): string {
  const videoUrl = attributes['data-url']
  return JSON.stringify([tagName, videoUrl ? withoutQuery(videoUrl) : attributes])
}

/**
 * Renders the blocks of a story. Embeds and ads get a key from their content. Otherwise a paragraph that is added above
 * them would restart a playing video and reload the ads.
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
