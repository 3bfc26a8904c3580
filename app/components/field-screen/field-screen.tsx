import { useNavigation } from '@react-navigation/native'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Headline } from 'app/design-system/components/atoms/headline'
import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { getErrorMessage } from 'app/dialogs/error-message'
import { useTask } from 'app/dialogs/use-task'
import { type TxKey, translate } from 'app/i18n/translate'
import { useFieldError } from 'app/platform/inputs/field-error'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { openLink } from 'app/platform/links/open-link'
import { themePalette } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { type ReactNode, type RefObject, useEffect, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Header } from '../legacy/header'
import { Text } from '../legacy/text'
import { Screen } from '../screen'
import { styles } from './field-screen.styles'
import nextButton from './nextButton.png'

type Outcome = { kind: string; code?: string; message?: string }

interface FieldScreenProps {
  titleTx: TxKey
  textTx: TxKey
  field: RefObject<{ focus(): void } | null>
  /** The field's value. An error shows until it changes. */
  value: string
  isComplete: boolean
  submit: () => Promise<Outcome>
  getWords?: (failure: Outcome) => string
  /** A question, and the page that answers it. */
  help?: { questionTx: TxKey; linkTx: TxKey; url: string }
  /** The field, and anything else above the help. `submit` is for the return key. */
  children: ReactNode | ((submit: () => void) => ReactNode)
}

/** A page with one field, which is focused at once, and an arrow button that submits it. */
export function FieldScreen({
  titleTx,
  textTx,
  field,
  value,
  isComplete,
  submit,
  getWords = getErrorMessage,
  help,
  children,
}: FieldScreenProps) {
  const navigation = useNavigation()
  const { isBusy, run } = useTask()
  const [error, setError] = useState({ text: '', value })
  const isWrong = Boolean(error.text) && error.value === value
  const errorId = useFieldError(field, isWrong)
  const isDisabled = !isComplete || isBusy
  const send = () => {
    if (!isDisabled) void run(submit, (failure) => setError({ text: getWords(failure), value }))
  }
  const content = typeof children === 'function' ? children(send) : children

  useEffect(() => {
    const timer = focusKeyboard(field)
    return () => clearTimeout(timer)
  }, [field])

  return (
    <Screen>
      <Header leftIcon="back" onLeftPress={navigation.goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Headline>
          <Text preset="title" tx={titleTx} size={24} lineHeight={30} align="center" />
        </Headline>
        <Text preset="text" tx={textTx} size={15} align="center" />
        {content}
        {isWrong ? (
          <Announcement role="alert" id={errorId}>
            <Text preset="text" text={error.text} size={13} align="center" color={themePalette.errorRed} />
          </Announcement>
        ) : null}
        {help ? (
          <View style={styles.help}>
            <Text preset="text" tx={help.questionTx} size={12} color={palette.grey} />
            <PressableOpacity accessibilityRole="link" hitSlop={12} onPress={() => void openLink({ url: help.url })}>
              <Text preset="text" tx={help.linkTx} size={12} color={palette.lightBlue} />
            </PressableOpacity>
          </View>
        ) : null}
      </ScrollView>
      <PressableOpacity
        disabled={isDisabled}
        onPress={send}
        accessibilityLabel={translate('common.next')}
        aria-busy={isBusy}
        style={[styles.next, isDisabled && styles.disabled]}
      >
        <Image source={nextButton} style={styles.arrow} />
      </PressableOpacity>
    </Screen>
  )
}
