import { Button } from 'app/components/legacy/button'
import { Icon } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import { TextField, type TextFieldProps } from 'app/components/legacy/text-field'
import { useTask } from 'app/dialogs/use-task'
import { useStores } from 'app/models/root-store/root-store-context'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native'
import { type PopupProps, PopupWindow } from '../popup-window'

/** Asks a verified user for their first and last name. */
export const VerifiedNameModal = ({ isVisible, close }: PopupProps) => {
  const { userStore } = useStores()
  const [firstName, setFirstName] = useState('')
  const [lastName, setLastName] = useState('')
  const [isExplained, setIsExplained] = useState(false)
  const { isBusy, run } = useTask()
  const firstNameField = useRef<TextInput>(null)
  const lastNameField = useRef<TextInput>(null)
  const isComplete = Boolean(firstName && lastName)

  useEffect(() => {
    const timer = focusKeyboard(firstNameField)
    return () => clearTimeout(timer)
  }, [])

  /** The popup has no other exit, so it closes after a refused name too. It returns while the name is missing. */
  const submit = () => {
    if (!isComplete) return
    void run(async () => {
      const result = await userStore.updateUserProfile(undefined, firstName, lastName)
      close()
      return result
    })
  }

  return (
    <PopupWindow isVisible={isVisible}>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.content}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
      >
        <View style={styles.header}>
          <Text preset="header" tx="verifiedNameScreen.lookAtYou" />
          <Icon icon="verifiedProfile" size={moderateScale(25)} />
        </View>
        <Text preset="secondary" tx="verifiedNameScreen.youveBeenInvited" />
        <TextField
          {...field}
          forwardedRef={firstNameField}
          value={firstName}
          onChangeText={setFirstName}
          placeholderTx="verifiedNameScreen.firstName"
          returnKeyType="next"
          onSubmitEditing={() => lastNameField.current?.focus()}
        />
        <TextField
          {...field}
          forwardedRef={lastNameField}
          value={lastName}
          onChangeText={setLastName}
          placeholderTx="verifiedNameScreen.lastName"
          returnKeyType="done"
          onSubmitEditing={submit}
        />
        <View style={styles.question}>
          <Text
            preset="footer"
            tx="verifiedNameScreen.whatIsVerification"
            appendText=" "
            color={themePalette.labelGrey}
          />
          <Text
            preset="footer"
            tx="common.learnMore"
            color={themePalette.brightBlue}
            onPress={() => setIsExplained(true)}
          />
        </View>
        {isExplained ? (
          <Text preset="footer" tx="verifiedNameScreen.learnMore" align="center" color={themePalette.labelGrey} />
        ) : null}
        <Button
          tx="verifiedNameScreen.becomeVerified"
          disabled={!isComplete}
          loading={isBusy}
          onPress={submit}
          style={styles.button}
        />
      </ScrollView>
    </PopupWindow>
  )
}

const styles = StyleSheet.create({
  scroll: { width: '100%' },
  content: {
    alignItems: 'center',
    gap: moderateScale(16),
    paddingTop: moderateScale(20),
    paddingHorizontal: moderateScale(20),
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  field: { width: '100%' },
  question: { flexDirection: 'row' },
  button: { width: '68%' },
})

const field: TextFieldProps = { preset: 'round', autoCorrect: false, style: styles.field, submitBehavior: 'submit' }
