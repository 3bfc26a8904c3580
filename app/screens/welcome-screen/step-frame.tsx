import { Text } from 'app/components/text'
import type { TxKey, TxOptions } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

interface StepFrameProps {
  /** Above the title. */
  picture?: ReactNode
  titleTx: TxKey
  textTx: TxKey
  textTxOptions?: TxOptions
  children?: ReactNode
  /** Stands at the bottom, above the keyboard. */
  footer: ReactNode
}

/** One step: what it asks for, its fields, and the way on. */
export const StepFrame = ({ picture, titleTx, textTx, textTxOptions, children, footer }: StepFrameProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.frame}>
    <View style={styles.content}>
      {picture}
      <Text preset="header" tx={titleTx} accessibilityRole="header" />
      <Text preset="secondary" tx={textTx} txOptions={textTxOptions} style={styles.text} />
      {children}
    </View>
    <View style={styles.footer}>{footer}</View>
  </ScrollView>
)

const column = { width: '100%', maxWidth: 420 } as const

const styles = StyleSheet.create({
  frame: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(16),
    paddingHorizontal: moderateScale(24),
    paddingVertical: moderateScale(20),
  },
  content: column,
  footer: { ...column, gap: moderateScale(12) },
  text: {
    alignSelf: 'center',
    maxWidth: moderateScale(310),
    marginTop: moderateScale(8),
    marginBottom: moderateScale(24),
  },
})
