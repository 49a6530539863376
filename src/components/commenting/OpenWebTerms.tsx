import { Text, type StyleProp, type TextStyle } from 'react-native'
import { selectOpenWebTCLinks } from '@/data/commenting'
import { useAppSelector } from '@/data/hooks'
import { LinkButton } from './LinkButton'

type OpenWebTermsProps = {
  /** Start of the sentence, before the first link. */
  agreement: string
  style: StyleProp<TextStyle>
  linkStyle: StyleProp<TextStyle>
}

/** Sentence in which a reader accepts the comment service's terms and privacy policy, with links to both. */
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
