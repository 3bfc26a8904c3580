import { translate } from 'app/i18n/translate'
import { spacing } from 'app/theme'
import { type CountryCode, getCountryCallingCode } from 'libphonenumber-js'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Announcement } from '../../../atoms/announcement'
import { Icon } from '../../../atoms/icon'
import { PressableOpacity } from '../../../atoms/pressable-opacity'
import { Text } from '../../../atoms/text'
import { BottomSheet, type SheetRef } from '../../bottom-sheet'
import { BottomSheetFlatList } from '../../bottom-sheet/scrolls'
import { GeneralInput } from '../general-input'
import { findCountries } from './countries'
import { flagOf } from './phone-number'

interface CountryPickerProps {
  sheetRef: SheetRef
  chosen: CountryCode
  onChoose: (country: CountryCode) => void
}

export function CountryPicker({ sheetRef, chosen, onChoose }: CountryPickerProps) {
  const { bottom } = useSafeAreaInsets()
  const [search, setSearch] = useState('')
  return (
    <BottomSheet
      sheetRef={sheetRef}
      snapPoints={['90%']}
      accessibilityLabel={translate('common.country')}
      onDismiss={() => setSearch('')}
    >
      <GeneralInput
        preset="grey"
        leftIcon="discover"
        placeholderTx="common.search"
        value={search}
        onChangeText={setSearch}
        returnKeyType="search"
        autoCorrect={false}
        containerStyle={styles.search}
      />
      <BottomSheetFlatList
        data={findCountries(search)}
        keyExtractor={({ code }) => code}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
        ListEmptyComponent={
          <Announcement>
            <Text
              tx="socialSideBar.noResults"
              fontPreset="BODY_BOOK"
              color="darkGrey"
              textAlign="center"
              style={styles.nothing}
            />
          </Announcement>
        }
        renderItem={({ item: { code, name } }) => (
          <PressableOpacity style={styles.row} onPress={() => onChoose(code)}>
            <Text text={flagOf(code)} style={styles.flag} />
            <Text text={name} fontPreset="BODY_BOOK" numberOfLines={1} style={styles.name} />
            <Text text={`+${getCountryCallingCode(code)}`} fontPreset="SUBBODY_BOOK" color="darkGrey" />
            {code === chosen ? <Icon icon="checkLine" size={14} color="tolvaBlue" /> : null}
          </PressableOpacity>
        )}
      />
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  search: { marginHorizontal: spacing[4], marginBottom: spacing[2] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[3],
    paddingHorizontal: spacing[4],
    paddingVertical: spacing[3],
  },
  flag: { fontSize: 22, lineHeight: 28 },
  name: { flex: 1 },
  nothing: { marginTop: spacing[4] },
})
