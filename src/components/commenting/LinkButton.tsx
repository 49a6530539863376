import { Text, type StyleProp, type TextStyle } from 'react-native'
import { openUrl } from '@/platform/openUrl'

type LinkButtonProps = { title: string; url: string; style?: StyleProp<TextStyle> }

/** Link within a paragraph. Opens in the system's browser. */
export const LinkButton = ({ title, url, style }: LinkButtonProps) => (
  <Text accessibilityRole="link" style={style} onPress={() => openUrl(url).catch(() => {})}>
    {` ${title} `}
  </Text>
)
