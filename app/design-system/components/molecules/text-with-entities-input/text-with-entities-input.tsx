import { type TxKey, txOrTextToText } from 'app/i18n/translate'
import type { TextWithEntities } from 'app/models/records/text-with-entities'
import { useStores } from 'app/models/root-store/root-store-context'
import { IS_IOS } from 'app/platform/constants'
import { placeCaret } from 'app/platform/inputs/caret'
import { useWithoutLateCorrection } from 'app/platform/inputs/late-correction'
import { moderateScale } from 'app/theme/scale'
import { getStyleForFontPreset } from 'app/theme/typography'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import type { TextWithEntitiesProps } from '../../atoms/text-with-entities'
import type { InputRef, KeptText } from '../inputs/field.types'
import { queryAt, takeEdit } from './edit'
import { EntityField } from './entity-field'
import { InlineMentions } from './inline-mentions'
import { useMentions } from './use-mentions'

type TextWithEntitiesInputProps = Omit<TextInputProps, 'value' | 'style' | 'onChangeText' | 'onScroll' | 'children'> &
  KeptText & {
    /** Mutated in place. */
    textWithEntities: TextWithEntities
    inputRef?: InputRef
    /** Style of the text while it is edited. */
    textProps?: Omit<TextWithEntitiesProps, 'textWithEntities'>
    placeholderTx?: TxKey
    /** Shows the list of people below the current line; by default the screen shows it. */
    useInlineMentionsContainer?: boolean
    containerStyle?: StyleProp<ViewStyle>
    inputStyle?: StyleProp<TextStyle>
    leftComponent?: ReactNode
    rightComponent?: ReactNode
  }

/** An editor for texts with mentions and links. */
export const TextWithEntitiesInput = observer(function TextWithEntitiesInput({
  textWithEntities: value,
  inputRef,
  textProps,
  multiline = true,
  placeholder,
  placeholderTx,
  useInlineMentionsContainer = false,
  containerStyle,
  inputStyle,
  leftComponent,
  rightComponent,
  onPressIn,
  onBlur,
  onKeyPress,
  onSelectionChange,
  ...props
}: TextWithEntitiesInputProps) {
  const { featureFlagStore } = useStores()
  const text = value.text ?? ''
  const ownRef = useRef<TextInput>(null)
  const ref = inputRef ?? ownRef
  const selection = useRef({ start: 0, end: 0 })
  const [scrolled, setScrolled] = useState(0)
  const [caret, setCaret] = useState<number>()
  const mentions = useMentions(value, () => selection.current.start, setCaret)

  // Browsers move the caret to the end when the text is set in code.
  useEffect(() => {
    if (caret === undefined) return
    placeCaret(ref.current, caret)
    setCaret(undefined)
  }, [caret, ref])

  const change = useWithoutLateCorrection(ref, text, (edited) => {
    const { caret, query } = takeEdit(value, edited, selection.current, featureFlagStore.acceptedLinkDomains())
    selection.current = { start: caret, end: caret }
    if (query === null) mentions.close()
    else if (query !== undefined) mentions.look(query)
  })

  const fontPreset = textProps?.fontPreset ?? 'BODY_MEDIUM'
  const font = getStyleForFontPreset(fontPreset)
  const look: TextStyle = StyleSheet.flatten([
    styles.input,
    font,
    { lineHeight: font.fontSize * 1.25 } as TextStyle,
    inputStyle,
  ])
  const inset = look.paddingTop ?? look.paddingVertical ?? look.padding
  const lift = IS_IOS && !text && { paddingTop: (typeof inset === 'number' ? inset : 0) + moderateScale(5) }

  return (
    <View style={[styles.row, containerStyle, mentions.MentionsView && styles.above]}>
      {leftComponent}
      <View style={styles.column}>
        <EntityField
          {...props}
          {...mentions.field}
          ref={ref}
          value={text}
          content={{ ...textProps, fontPreset, textWithEntities: value }}
          multiline={multiline}
          placeholder={txOrTextToText({ text: placeholder, tx: placeholderTx })}
          style={{ ...look, ...lift }}
          onChangeText={change}
          onSelectionChange={(event) => {
            selection.current = event.nativeEvent.selection
            if (mentions.MentionsView && queryAt(value, selection.current.start) === null) mentions.close()
            onSelectionChange?.(event)
          }}
          onKeyPress={(event) => {
            if (!mentions.press(event)) onKeyPress?.(event)
          }}
          scrolled={scrolled}
          onScroll={setScrolled}
          onPressIn={(event) => {
            mentions.close()
            onPressIn?.(event)
          }}
          onBlur={(event) => {
            mentions.close()
            onBlur?.(event)
          }}
        />
        {useInlineMentionsContainer && mentions.MentionsView ? (
          <InlineMentions
            MentionsView={mentions.MentionsView}
            textBefore={text.slice(0, selection.current.start)}
            textStyle={look}
            scrolled={scrolled}
          />
        ) : null}
      </View>
      {rightComponent}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  above: { zIndex: 1 },
  column: { flex: 1 },
  input: { width: '100%', padding: 0, textAlignVertical: 'top' },
})
