import { SearchBar } from 'app/components/search-bar'
import { type TxKey, translate } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { includesText } from 'app/utils/text'
import { StyleSheet } from 'react-native'

interface UserSearchProps {
  placeholderTx?: TxKey
  onChangeText: (text: string) => void
}

/** Narrows a list by name as one types. */
export const UserSearch = ({ placeholderTx = 'inviteFriends.searchUsers', onChangeText }: UserSearchProps) => (
  <SearchBar onChangeText={onChangeText} placeholder={translate(placeholderTx)} containerStyle={styles.search} />
)

/** Whether a search text is part of one of the names. */
export const isNamed = (search: string, names: (string | null | undefined)[]) =>
  !search.trim() || names.some((name) => name && includesText(name, search))

const styles = StyleSheet.create({
  search: { padding: moderateScale(20), paddingTop: moderateScale(8), backgroundColor: palette.white },
})
