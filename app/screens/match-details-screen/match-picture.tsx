import { Image, type ImageProps } from 'app/design-system/components/atoms/image'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useMatch } from './use-match'

interface Props extends Omit<ImageProps, 'source' | 'accessibilityLabel'> {
  url?: string | null
  /** Read aloud before the picture's name. */
  hint?: string
}

/** A weapon, ability or character, labelled with its name if the server sends one. Without a URL, its space is kept. */
export const MatchPicture = observer(function MatchPicture({ url, hint, ...props }: Props) {
  const { pictureNames } = useMatch()
  if (!url) return <View style={props.style} />
  const words = [hint, pictureNames[url]].filter(Boolean).join(', ')
  return <Image {...props} source={{ uri: url }} accessibilityLabel={words} />
})
