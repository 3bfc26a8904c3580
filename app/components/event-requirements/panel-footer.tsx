import { Button, type ButtonProps } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { palette } from 'app/theme/design-system'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface PanelFooterProps {
  avatar: ReactNode
  name?: string | null
  children?: ReactNode
}

/** The subject of a requirement, e.g. a user or community, and a control. */
export const PanelFooter = ({ avatar, name, children }: PanelFooterProps) => (
  <View style={styles.row}>
    {avatar}
    <Text text={name} fontFamily="medium" fontSize="subBody" numberOfLines={2} style={styles.name} />
    {children}
  </View>
)

/** The button that meets a requirement; disabled once it is met. */
export const PanelButton = ({
  isMet,
  ...button
}: Pick<ButtonProps, 'tx' | 'loading' | 'onPress'> & { isMet: boolean }) => (
  <Button
    {...button}
    preset="cta_small"
    disabled={isMet}
    dimWhenDisabled={false}
    style={{ backgroundColor: isMet ? palette.lightGrey : palette.lightBlue }}
  />
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 16 },
  name: { flex: 1 },
})
