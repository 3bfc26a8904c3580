import { TextWithEntities } from 'app/design-system'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { useMemo } from 'react'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import type { Position } from './bubble'

interface Props {
  text?: string | null
  textStyle?: StyleProp<TextStyle>
  position: Position
}

/** The text of a message, with links on the addresses in it. */
export function DMChatMessage({ text, textStyle, position }: Props) {
  const { contentStore } = useStores()
  const textWithEntities = useMemo(
    () => contentStore.makeTextWithEntities({ text: text ?? '', entities: [] }),
    [contentStore, text],
  )
  const isOwn = position !== 'left'
  return (
    <TextWithEntities
      textWithEntities={textWithEntities}
      fontPreset="BODY_BOOK"
      color={isOwn ? 'white' : 'black'}
      entityColor={isOwn ? 'white' : 'tolvaBlue'}
      style={[styles.text, textStyle]}
    />
  )
}

const styles = StyleSheet.create({
  text: { marginHorizontal: moderateScale(12), marginVertical: moderateScale(7) },
})
