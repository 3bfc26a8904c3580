import { Header } from 'app/components/legacy/header'
import { HeaderControlButton } from 'app/components/legacy/header-control-button'
import { Loader } from 'app/components/legacy/loader'
import { Text } from 'app/components/legacy/text'
import { TextField } from 'app/components/legacy/text-field'
import { Screen } from 'app/components/screen'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { useLeaveGuard } from 'app/dialogs/use-leave-guard'
import { type TxKey, translate } from 'app/i18n/translate'
import type { ScreenProps } from 'app/navigators/routes'
import { themePalette } from 'app/theme'
import { useState } from 'react'
import { View } from 'react-native'
import { styles } from './special-text-input-screen.styles'

/** Edits a single text for the page that opened it. */
export function SpecialTextInputScreen({ navigation, route }: ScreenProps<'specialTextInputScreen'>) {
  const {
    headerTx,
    initialValue = '',
    placeholderTx,
    autoCorrect = false,
    multiline = false,
    maxLength = 120,
    canBeEmpty = false,
    descriptionTx,
    handleDone,
  } = route.params ?? {}
  const [value, setValue] = useState(initialValue)
  const [isLoading, setIsLoading] = useState(false)
  const [errorTx, setErrorTx] = useState<TxKey>()

  const isChanged = value !== initialValue && (canBeEmpty || Boolean(value))
  const allowLeaving = useLeaveGuard(isChanged)

  const refuse = (tx?: TxKey) => {
    setErrorTx(tx)
    if (!tx) return
    allowLeaving(false)
    if (!navigation.isFocused()) showGeneralAlert({ titleTx: tx })
  }
  const done = () => {
    allowLeaving() // the caller closes the page after saving
    if (isChanged && handleDone) handleDone(value, setIsLoading, refuse)
    else navigation.goBack()
  }
  const change = (text: string) => {
    setValue(text)
    setErrorTx(undefined)
  }

  return (
    <Screen>
      <Header
        headerTx={headerTx}
        titleStylePreset="title"
        leftComponent={
          <HeaderControlButton
            type="defaultControl"
            icon="back"
            iconColor={themePalette.black}
            onPress={navigation.goBack}
          />
        }
        rightComponent={
          isLoading ? (
            <Loader size="small" containerStyle={styles.loader} />
          ) : (
            <Text
              tx="common.done"
              color={themePalette.tolvaBlue}
              weight="600"
              size={16}
              align="right"
              numberOfLines={1}
              accessibilityRole="button"
              onPress={done}
              style={styles.done}
            />
          )
        }
      />
      <TextField
        autoFocus
        value={value}
        onChangeText={change}
        editable={!isLoading}
        accessibilityLabel={translate(placeholderTx ?? headerTx) ?? undefined}
        {...{ placeholderTx, autoCorrect, multiline, maxLength }}
        submitBehavior="blurAndSubmit"
        style={[styles.field, multiline && styles.multiline]}
        inputStyle={[styles.text, multiline && styles.multilineText]}
      />
      <View style={styles.notes}>
        {multiline ? (
          <Text
            preset="text"
            tx="specialTextInputScreen.charactersLeft"
            txOptions={{ charactersLeft: maxLength - value.length }}
          />
        ) : null}
        {descriptionTx ? <Text preset="text" tx={descriptionTx} /> : null}
        {errorTx ? (
          <Announcement role="alert">
            <Text preset="error" tx={errorTx} align="center" />
          </Announcement>
        ) : null}
      </View>
    </Screen>
  )
}
