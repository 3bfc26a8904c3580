import { TextRow, type TextRowProps } from 'app/design-system/components/molecules/rows'

export const SettingsRow = (props: TextRowProps) => (
  <TextRow rightIcon="grayCarrot" titleNumberOfLines={0} subTitleColor="darkGrey" {...props} />
)
