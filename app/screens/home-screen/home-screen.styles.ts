import { palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } })
