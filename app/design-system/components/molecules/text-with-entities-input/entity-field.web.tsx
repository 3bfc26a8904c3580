import { palette } from 'app/theme/design-system'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { LiveTextWithEntities } from '../../atoms/text-with-entities'
import { Field } from '../inputs/field'
import type { EntityFieldProps } from './entity-field.types'

/** Turns links into coloured text, because the keyboard would stop at them. */
const flat = { onPress: undefined, accessibilityRole: undefined }

/** Browser inputs hold plain text only: theirs is transparent, with the styled text rendered underneath. */
export const EntityField = ({ content, style, scrolled, onScroll, onPressIn, ...props }: EntityFieldProps) => (
  <View style={styles.box}>
    <View aria-hidden style={styles.under}>
      <LiveTextWithEntities
        {...content}
        linkTextProps={{ ...flat, style: styles.link }}
        userTextProps={{ ...flat, style: styles.mention }}
        style={[style, { top: -scrolled }]}
      />
    </View>
    <Field
      {...props}
      {...{ onClick: onPressIn }}
      onScroll={({ target }) => onScroll((target as unknown as Element).scrollTop)}
      style={[style, styles.clear]}
    />
  </View>
)

const styles = StyleSheet.create({
  box: { flex: 1 },
  under: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  // Must have the input's text widths: a bold font would shift the caret.
  mention: { textShadowRadius: 0, textShadowOffset: { width: 0.5, height: 0 }, textShadowColor: palette.tolvaBlue },
  link: { textDecorationLine: 'underline' },
  clear: { position: 'relative', color: 'transparent', caretColor: palette.black, scrollbarWidth: 'none' } as TextStyle,
})
