import { translate } from 'app/i18n/translate'
import { deviceCountry } from 'app/platform/device/locale'
import { openKeyboard } from 'app/platform/inputs/open-keyboard'
import { type CountryCode, getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { type StyleProp, type TextInput, type TextStyle, View, type ViewStyle } from 'react-native'
import { Icon } from '../../../atoms/icon'
import { PressableOpacity } from '../../../atoms/pressable-opacity'
import { Text } from '../../../atoms/text'
import { useSheetRef } from '../../bottom-sheet'
import { Field } from '../field'
import { countryNames } from './country-names'
import { CountryPicker } from './country-picker'
import { styles } from './phone-input.styles'
import { flagOf, isValidPhoneEntry, type PhoneEntry, phoneValue, typePhoneNumber } from './phone-number'

export interface PhoneInputHandle {
  /** In international form: "+", calling code, national number. */
  getValue(): string
  /** Digits only. */
  getCountryCode(): string
  isValidNumber(): boolean
  focus(): void
}

interface PhoneInputProps {
  forwardRef?: Ref<PhoneInputHandle>
  onChangePhoneNumber?: (value: string) => void
  /** The return key's action, on keyboards that have one. */
  onSubmitEditing?: () => void
  /** "+" and the calling code. */
  initialValue?: string
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

const startingEntry = (initialValue: string): PhoneEntry => {
  const region = deviceCountry()
  const country = isSupportedCountry(region) ? region : 'US'
  return typePhoneNumber({ country, text: '' }, initialValue)
}

export function PhoneInput({
  forwardRef,
  onChangePhoneNumber,
  onSubmitEditing,
  initialValue = '',
  style,
  textStyle,
}: PhoneInputProps) {
  const field = useRef<TextInput>(null)
  const countries = useSheetRef()
  const [entry, setEntry] = useState(() => startingEntry(initialValue))
  // Callers read the number inside `onChangePhoneNumber`, before the next render.
  const current = useRef(entry)

  const change = (next: PhoneEntry) => {
    current.current = next
    setEntry(next)
    onChangePhoneNumber?.(phoneValue(next))
  }
  const choose = (country: CountryCode) => {
    countries.current?.dismiss()
    change({ ...entry, country })
    openKeyboard(field)
  }

  useImperativeHandle(
    forwardRef,
    () => ({
      getValue: () => phoneValue(current.current),
      getCountryCode: () => getCountryCallingCode(current.current.country),
      isValidNumber: () => isValidPhoneEntry(current.current),
      focus: () => openKeyboard(field),
    }),
    [],
  )

  return (
    <View style={[styles.box, style]}>
      <PressableOpacity
        style={styles.country}
        hitSlop={5}
        onPress={() => countries.current?.present()}
        accessibilityLabel={countryNames[entry.country]}
      >
        <Text text={flagOf(entry.country)} style={styles.flag} />
        <Text text={`+${getCountryCallingCode(entry.country)}`} fontPreset="SUBBODY_BOOK" />
        <Icon icon="downCarrot" size={10} color="grey" />
      </PressableOpacity>
      <Field
        ref={field}
        value={entry.text}
        onChangeText={(text) => change(typePhoneNumber(entry, text))}
        onSubmitEditing={onSubmitEditing}
        accessibilityLabel={translate('WelcomeScreen.loginPlacehold')}
        inputMode="tel"
        autoComplete="tel"
        textContentType="telephoneNumber"
        style={[styles.number, textStyle]}
      />
      <CountryPicker sheetRef={countries} chosen={entry.country} onChoose={choose} />
    </View>
  )
}
