import { LONGEST } from 'app/api/records/limits'
import { Icon } from 'app/components/legacy/icon'
import { PressableOpacity, Text } from 'app/design-system'
import { translate } from 'app/i18n/translate'
import { returnFocus } from 'app/platform/accessibility/return-focus'
import { IS_ANDROID } from 'app/platform/constants'
import { isPlainEnter } from 'app/platform/inputs/enter-key'
import { keepFocus } from 'app/platform/inputs/keep-focus'
import { useWithoutLateCorrection } from 'app/platform/inputs/late-correction'
import { usePastedFiles } from 'app/platform/inputs/pasted-files'
import type { PastedFile } from 'app/platform/inputs/pasted-files.types'
import { followTextSize } from 'app/platform/views/text-scale'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { getStyleForFontPreset } from 'app/theme/typography'
import { useCombinedRefs } from 'app/utils/use-combined-refs'
import type { RefObject } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'

interface Props {
  fieldRef: RefObject<TextInput | null>
  text: string
  onTextChanged(text: string): void
  placeholder?: string
  /** Allows sending without text, for a picked picture or video. */
  enableSend?: boolean
  onPaste(files: PastedFile[]): void
  onSend(): void
}

/** The field for a new message. It grows with its text, up to six lines. */
export function Composer({
  fieldRef,
  text,
  onTextChanged,
  placeholder = translate('directMessageScreen.message'),
  enableSend = false,
  onPaste,
  onSend,
}: Props) {
  const ref = useCombinedRefs(fieldRef, usePastedFiles(onPaste))
  const maySend = !!text.trim() || enableSend
  const change = useWithoutLateCorrection(fieldRef, text, onTextChanged)
  const send = () => {
    onSend()
    returnFocus(fieldRef.current) // the pressed button disappears with the text
  }
  return (
    <View style={styles.box} testID="DMTextMessageInput">
      <View style={styles.field}>
        {/* A hidden copy of the text gives the field its height at once; measuring the field would lag behind. */}
        <Text text={`${text}\u200b`} aria-hidden style={[styles.text, styles.sizer]} />
        <TextInput
          ref={ref}
          multiline
          maxLength={LONGEST.text}
          value={text}
          onChangeText={change}
          onKeyPress={(event) => {
            if (!isPlainEnter(event)) return
            event.preventDefault()
            if (maySend) onSend()
          }}
          aria-label={placeholder}
          enablesReturnKeyAutomatically
          underlineColorAndroid="transparent"
          style={followTextSize([styles.text, styles.input])}
          testID="DMTextMessageInput.PasteInput"
        />
        {/* The native placeholder would wrap and overflow the field. */}
        {text ? null : (
          <Text text={placeholder} aria-hidden numberOfLines={1} style={[styles.text, styles.placeholder]} />
        )}
      </View>
      {maySend ? (
        <View {...keepFocus} style={styles.send} testID="DMTextMessage.SendButton">
          <PressableOpacity hitSlop={15} accessibilityLabel={translate('common.send')} onPress={send}>
            <Icon icon="arrowUpCircle" size={IS_ANDROID ? 32 : 28} />
          </PressableOpacity>
        </View>
      ) : null}
    </View>
  )
}

const LINE = moderateScale(24)
const PADDING = moderateScale(6)

const styles = StyleSheet.create({
  box: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', borderRadius: 10, backgroundColor: '#7676801f' },
  field: { flex: 1, minHeight: LINE + 2 * PADDING },
  text: {
    ...getStyleForFontPreset('BODY_BOOK'),
    fontSize: moderateScale(17),
    lineHeight: LINE,
    paddingVertical: PADDING,
    paddingHorizontal: moderateScale(12),
  },
  sizer: { opacity: 0, maxHeight: 6 * LINE + 2 * PADDING, overflow: 'hidden' },
  input: {
    ...StyleSheet.absoluteFill,
    color: palette.black,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  placeholder: { position: 'absolute', top: 0, left: 0, right: 0, color: palette.grey, pointerEvents: 'none' },
  send: { padding: moderateScale(4) },
})
