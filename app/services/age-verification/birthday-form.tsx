import { type Birthday, BirthdayFields } from 'app/components/birthday-fields'
import { SheetFooter } from 'app/components/sheet-footer'
import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

interface BirthdayFormProps {
  /** The form is busy until this resolves, and keeps its input. */
  onDone: (birthday: Birthday) => Promise<void>
  onCancel: () => void
}

export function BirthdayForm({ onDone, onCancel }: BirthdayFormProps) {
  const [birthday, setBirthday] = useState<Birthday>()
  const [isSending, setIsSending] = useState(false)
  const send = async () => {
    if (!birthday) return
    setIsSending(true)
    await onDone(birthday)
    setIsSending(false)
  }
  return (
    <View style={styles.page}>
      <View style={styles.content}>
        <Text tx="signupBirthdayScreen.whensYourBirthday" fontPreset="CALLOUT_MEDIUM" accessibilityRole="header" />
        <BirthdayFields onChange={setBirthday} />
      </View>
      <SheetFooter style={styles.footer}>
        <Button tx="common.done" disabled={!birthday} loading={isSending} onPress={() => void send()} />
        <TextButton tx="common.cancel" hitSlop={12} onPress={onCancel} />
      </SheetFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, gap: moderateScale(16), padding: moderateScale(20) },
  footer: { flexDirection: 'column', gap: moderateScale(14) },
})
