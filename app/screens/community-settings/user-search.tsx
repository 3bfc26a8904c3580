import { TextField, type TextFieldProps } from 'app/design-system/components/molecules/text-field'
import { type TxKey, translate } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'

/** Narrows a list by name as one types. */
export const UserSearch = ({
  placeholderTx,
  ...props
}: Pick<TextFieldProps, 'value' | 'onChangeText'> & { placeholderTx: TxKey }) => (
  <TextField
    {...props}
    placeholder={translate(placeholderTx)}
    accessibilityLabel={translate(placeholderTx)}
    autoCapitalize="none"
    autoCorrect={false}
    containerStyle={{ marginHorizontal: moderateScale(20), marginVertical: moderateScale(12) }}
  />
)

/** Whether a search text is part of one of the names. */
export const isNamed = (search: string, names: (string | null | undefined)[]) => {
  const wanted = search.trim().toLowerCase()
  return !search || names.some((name) => name?.toLowerCase().includes(wanted))
}
