import { Button } from 'app/components/legacy/button'
import { spacing, themePalette } from 'app/theme'
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

/** The member that the actions below apply to, and a back button. */
export const PersonHead = ({ goBack, children }: PropsWithChildren<{ goBack(): void }>) => (
  <View style={styles.head}>
    <View style={styles.person}>{children}</View>
    <Button preset="basic" tx="common.back" textStyle={styles.back} onPress={goBack} />
  </View>
)

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing[5], paddingRight: spacing[3] },
  person: { flex: 1 },
  back: { color: themePalette.black },
})
