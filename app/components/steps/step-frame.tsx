import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import type { TxKey, TxOptions } from 'app/i18n/translate'
import { usePageTitle } from 'app/platform/accessibility/page-title'
import { type ReactNode, use } from 'react'
import { ScrollView, View } from 'react-native'
import { Text } from '../legacy/text'
import { styles } from './step-frame.styles'

interface StepFrameProps {
  /** Shown above the title. */
  picture?: ReactNode
  titleTx?: TxKey
  /** In place of `titleTx`. */
  title?: string
  textTx: TxKey
  textTxOptions?: TxOptions
  children?: ReactNode
  /** Shown at the bottom, above the keyboard. */
  footer: ReactNode
}

/** One step of a wizard: title, fields and the next button. */
export function StepFrame({ picture, titleTx, title, textTx, textTxOptions, children, footer }: StepFrameProps) {
  const { box, text } = usePageTitle(use(IsOnScreen))
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.frame}>
      <View style={styles.content}>
        {picture}
        <View {...box}>
          <Text preset="header" tx={titleTx} text={title} {...text} />
        </View>
        <Text preset="secondary" tx={textTx} txOptions={textTxOptions} style={styles.text} />
        {children}
      </View>
      <View style={styles.footer}>{footer}</View>
    </ScrollView>
  )
}
