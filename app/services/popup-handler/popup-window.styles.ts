import { palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ window: { flex: 1, alignItems: 'center', backgroundColor: palette.white } })
