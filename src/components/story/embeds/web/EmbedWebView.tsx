import { useState, type ComponentProps } from 'react'
import { readHeight } from './readHeight'
import { SizedWebView } from './SizedWebView'

/** A page that tells how high it is, again whenever that changes. It takes no space until then. */
export function EmbedWebView(props: Omit<ComponentProps<typeof SizedWebView>, 'height'>) {
  const [height, setHeight] = useState(0)
  return (
    <SizedWebView
      {...props}
      height={height}
      scrollEnabled={false}
      onMessage={({ data }) => setHeight(readHeight(data))}
    />
  )
}
