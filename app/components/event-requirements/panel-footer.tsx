import { Text } from 'app/design-system/components/atoms/text'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface PanelFooterProps {
  avatar: ReactNode
  name?: string | null
  children?: ReactNode
}

/** Whom or what a requirement is about, and a control. */
export const PanelFooter = ({ avatar, name, children }: PanelFooterProps) => (
  <View style={styles.row}>
    {avatar}
    <Text text={name} fontFamily="medium" fontSize="subBody" numberOfLines={2} style={styles.name} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 16 },
  name: { flex: 1 },
})
