import { spacing } from 'app/theme'
import { View } from 'react-native'

/** A gap between siblings; `vertical` in a column. */
export const Gutter = ({ amount = spacing[3], vertical = false }: { amount?: number; vertical?: boolean }) => (
  <View style={vertical ? { height: amount } : { width: amount }} />
)
