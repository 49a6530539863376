import { Text } from 'react-native'

type EmbedCaptionProps = { text: string; color: string; testID?: string }

/** What stands below a picture or a video; nothing without a text. */
export const EmbedCaption = ({ text, color, testID }: EmbedCaptionProps) =>
  text !== '' && (
    <Text
      testID={testID}
      className="self-stretch pt-2 text-xs italic leading-[18px] tracking-[-0.2px]"
      style={{ color }}
    >
      {text}
    </Text>
  )
