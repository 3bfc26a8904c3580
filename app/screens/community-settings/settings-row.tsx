import { TextRow, type TextRowProps } from 'app/design-system/components/molecules/rows'

/** Leads to another page. */
export const SettingsRow = (props: TextRowProps) => (
  <TextRow rightIcon="grayCarrot" titleNumberOfLines={2} subTitleColor="darkGrey" {...props} />
)

/** Transfers, deactivates or reactivates the community. */
export const DangerRow = (props: TextRowProps) => <TextRow titleColor="alertRed" titleNumberOfLines={2} {...props} />
