import { useState, type ComponentProps } from 'react'
import { readHeight } from './readHeight'
import { SizedWebView } from './SizedWebView'

/** Web view with the height that its page reports. Takes no space until the first report. */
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
