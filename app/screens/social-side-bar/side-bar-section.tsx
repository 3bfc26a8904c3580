import { CollapsibleCell } from 'app/design-system/components/atoms/collapsible-cell'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Line } from 'app/design-system/components/atoms/line'
import type { Navigation } from 'app/go-to/steps'
import { type TxKey, translate } from 'app/i18n/translate'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { styles } from './social-side-bar.styles'

export interface SearchedSectionProps {
  /** Filters the rows by name. */
  text: string
  navigation: Navigation
}

interface SideBarSectionProps {
  tx: TxKey
  addTx: TxKey
  onAdd: () => void
  children: ReactNode
}

/** A section of friends, groups or the like, with an "Add" button. */
export const SideBarSection = ({ tx, addTx, onAdd, children }: SideBarSectionProps) => (
  <CollapsibleCell
    tx={tx}
    isCollapsed={false}
    rightComponent={
      <IconButton icon="lonePlus" size={15} hitSlop={15} accessibilityLabel={translate(addTx)} onPress={onAdd} />
    }
  >
    <View style={styles.body}>
      <Line />
      {children}
    </View>
  </CollapsibleCell>
)
