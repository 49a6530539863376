import { StyleSheet, Text } from 'react-native'

type EmbedCaptionProps = { text: string; color: string; testID?: string }

/** Caption below an image or a video. Renders nothing for an empty text. */
export const EmbedCaption = ({ text, color, testID }: EmbedCaptionProps) =>
  text !== '' && (
    <Text testID={testID} style={[styles.caption, { color }]}>
      {text}
    </Text>
  )

const styles = StyleSheet.create({
  caption: {
    alignSelf: 'stretch',
    paddingTop: 8,
    fontSize: 12,
    lineHeight: 18,
    letterSpacing: -0.2,
    fontStyle: 'italic',
  },
})
