import { Text, type StyleProp, type TextStyle } from 'react-native'
import { openUrl } from '@/platform/openUrl'

type LinkButtonProps = { title: string; url: string; style?: StyleProp<TextStyle> }

/** A link within a paragraph, which opens in the system's browser. */
export const LinkButton = ({ title, url, style }: LinkButtonProps) => (
  <Text accessibilityRole="link" style={style} onPress={() => openUrl(url).catch(() => {})}>
    {` ${title} `}
  </Text>
)
