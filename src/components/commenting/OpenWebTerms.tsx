import { Text, type StyleProp, type TextStyle } from 'react-native'
import { selectOpenWebTCLinks } from '@/data/commenting'
import { useAppSelector } from '@/data/hooks'
import { LinkButton } from './LinkButton'

type OpenWebTermsProps = {
  /** The beginning of the sentence. */
  agreement: string
  style: StyleProp<TextStyle>
  linkStyle: StyleProp<TextStyle>
}

/** What a reader agrees to who comments. */
export function OpenWebTerms({ agreement, style, linkStyle }: OpenWebTermsProps) {
  const { terms, privacy } = useAppSelector(selectOpenWebTCLinks)
  return (
    <Text style={style}>
      {agreement}
      <LinkButton {...terms} style={linkStyle} />
      and acknowledge that I have read the
      <LinkButton {...privacy} style={linkStyle} />
    </Text>
  )
}
