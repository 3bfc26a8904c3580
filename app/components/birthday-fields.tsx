import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Text } from 'app/design-system/components/atoms/text'
import { GeneralInput } from 'app/design-system/components/molecules/inputs'
import { translate } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import { plainDigits } from 'app/utils/text'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

export interface Birthday {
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

/** Three fields for a birthday. `onChange` receives undefined until they contain a valid date in the past. */
export function BirthdayFields({ onChange }: { onChange: (birthday?: Birthday) => void }) {
  const [typed, setTyped] = useState({ month: '', day: '', year: '' })
  const [isWrong, setIsWrong] = useState(false)

  const change = (next: typeof typed) => {
    const birthday = { month: Number(next.month), day: Number(next.day), year: Number(next.year) }
    const isComplete = Boolean(next.month && next.day && next.year.length === 4)
    const isDate = isComplete && isPastDate(birthday)
    setTyped(next)
    setIsWrong(isComplete && !isDate)
    onChange(isDate ? birthday : undefined)
  }
  return (
    <>
      <View style={styles.fields}>
        {parts.map(({ name, length }) => (
          <GeneralInput
            key={name}
            accessibilityLabel={translate(`ageVerification.${name}`)}
            placeholderTx={`ageVerification.${name}`}
            value={typed[name]}
            onChangeText={(text) => change({ ...typed, [name]: plainDigits(text).replace(/\D/g, '') })}
            maxLength={length}
            fontPreset="SUBBODY_BOOK"
            keyboardType="number-pad"
            autoComplete="off"
            isError={isWrong}
            containerStyle={styles.field}
          />
        ))}
      </View>
      {isWrong ? (
        <Announcement role="alert">
          <Text tx="ageVerification.noDate" color="cherryRed" />
        </Announcement>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', alignSelf: 'stretch', gap: moderateScale(10) },
  field: { flex: 1 },
})
