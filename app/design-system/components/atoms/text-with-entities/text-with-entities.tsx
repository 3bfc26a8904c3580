import { NavigationContext } from '@react-navigation/native'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { goToProfileScreen } from 'app/go-to'
import { openURLOrApp } from 'app/platform/links/open-link'
import type { ColorKey } from 'app/theme/design-system'
import { FONT_FAMILIES } from 'app/theme/typography'
import { withoutLongGaps } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { StyleSheet } from 'react-native'
import { Text, type TextProps } from '../text'
import { splitIntoRuns } from './runs'

export type TextWithEntitiesProps = Omit<TextProps, 'text' | 'tx' | 'txOptions' | 'children'> & {
  textWithEntities: { text?: string | null; entities?: readonly TextEntityRecord[] | null }
  entityColor?: ColorKey
  /** For links only; overrides everything else. */
  linkTextProps?: TextProps
  /** For mentions only; overrides everything else. */
  userTextProps?: TextProps
  /** Keeps long gaps, so that the text is shown exactly as typed. */
  isDraft?: boolean
}

/** A text with pressable mentions and links. */
export function TextWithEntities({
  textWithEntities,
  entityColor = 'tolvaBlue',
  linkTextProps,
  userTextProps,
  isDraft,
  ...props
}: TextWithEntitiesProps) {
  const { goToProfileScreen } = useTextWithEntitiesHelpers()
  const text = textWithEntities.text ?? ''
  const show = isDraft ? String : withoutLongGaps
  const runs = splitIntoRuns(text, textWithEntities.entities ?? [])
  if (!runs.some(({ entity }) => entity)) return <Text {...props} text={show(text)} />
  const ownColor = StyleSheet.flatten(props.style)?.color

  /** If a link's text is itself a URL, opens that one: the sender may have put another behind it. */
  const open = (entity: TextEntityRecord, shown: string) =>
    entity.type === 'link'
      ? openURLOrApp({ url: /^\S+\.\S+$/.test(shown) ? shown : entity.data.url })
      : goToProfileScreen(entity.data.user_id ?? '')
  const look = (isLink: boolean): TextProps => ({
    color: entityColor,
    style: [isLink ? styles.link : styles.user, ownColor !== undefined && { color: ownColor }],
    ...(isLink ? linkTextProps : userTextProps),
  })

  return (
    <Text {...props}>
      {runs.map(({ text, start, entity }) =>
        entity ? (
          <Text
            key={start}
            text={show(text)}
            accessibilityRole="link"
            onPress={() => void open(entity, text)}
            {...look(entity.type === 'link')}
          />
        ) : (
          show(text)
        ),
      )}
    </Text>
  )
}

/** For a text that is being edited. */
export const LiveTextWithEntities = observer((props: TextWithEntitiesProps) =>
  TextWithEntities({ ...props, isDraft: true }),
)

export const useTextWithEntitiesHelpers = () => {
  const navigation = use(NavigationContext)
  return { goToProfileScreen: (userId: string) => goToProfileScreen(navigation, { userId }) }
}

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
  user: { fontFamily: FONT_FAMILIES.bold },
})
