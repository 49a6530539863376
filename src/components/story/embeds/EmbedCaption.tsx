import { StyleSheet, Text } from 'react-native'

type EmbedCaptionProps = { text: string; color: string; testID?: string }

/** What stands below a picture or a video; nothing without a text. */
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
