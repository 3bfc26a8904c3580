import { SheetFooter } from 'app/components/sheet-footer'
import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { GeneralInput } from 'app/design-system/components/molecules/inputs'
import { translate } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

interface Birthday {
  month: number
  day: number
  year: number
}

const parts = [
  { name: 'month', length: 2 },
  { name: 'day', length: 2 },
  { name: 'year', length: 4 },
] as const

const isPastDate = ({ month, day, year }: Birthday) => {
  const date = new Date(year, month - 1, day)
  return year > 1900 && date.getMonth() === month - 1 && date.getDate() === day && date < new Date()
}

interface BirthdayFormProps {
  onDone: (birthday: Birthday) => void
  onCancel: () => void
}

export function BirthdayForm({ onDone, onCancel }: BirthdayFormProps) {
  const [typed, setTyped] = useState({ month: '', day: '', year: '' })
  const birthday = { month: Number(typed.month), day: Number(typed.day), year: Number(typed.year) }
  const isComplete = Boolean(typed.month && typed.day && typed.year.length === 4)
  const isWrong = isComplete && !isPastDate(birthday)
  return (
    <View style={styles.page}>
      <View style={styles.content}>
        <Text tx="signupBirthdayScreen.whensYourBirthday" fontPreset="CALLOUT_MEDIUM" accessibilityRole="header" />
        <View style={styles.fields}>
          {parts.map(({ name, length }) => (
            <GeneralInput
              key={name}
              accessibilityLabel={translate(`ageVerification.${name}`)}
              placeholderTx={`ageVerification.${name}`}
              value={typed[name]}
              onChangeText={(text) => setTyped({ ...typed, [name]: text.replace(/\D/g, '') })}
              maxLength={length}
              fontPreset="SUBBODY_BOOK"
              keyboardType="number-pad"
              autoComplete="off"
              isError={isWrong}
              containerStyle={styles.field}
            />
          ))}
        </View>
        {isWrong ? <Text tx="ageVerification.noDate" color="cherryRed" accessibilityRole="alert" /> : null}
      </View>
      <SheetFooter style={styles.footer}>
        <Button tx="common.done" disabled={!isComplete || isWrong} onPress={() => onDone(birthday)} />
        <TextButton tx="common.cancel" hitSlop={12} onPress={onCancel} />
      </SheetFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, gap: moderateScale(16), padding: moderateScale(20) },
  fields: { flexDirection: 'row', gap: moderateScale(10) },
  field: { flex: 1 },
  footer: { flexDirection: 'column', gap: moderateScale(14) },
})
