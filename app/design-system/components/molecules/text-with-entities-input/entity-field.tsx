import { StyleSheet } from 'react-native'
import { LiveTextWithEntities } from '../../atoms/text-with-entities'
import { Field } from '../inputs/field'
import type { EntityFieldProps } from './entity-field.types'

/** An input that highlights mentions and links while they are typed. */
export const EntityField = ({ content, value, style, scrolled: _, onScroll, ...props }: EntityFieldProps) => (
  <Field
    {...props}
    drawnText={value}
    onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
    style={[style, styles.asHighAsItsText]}
  >
    <LiveTextWithEntities {...content} />
  </Field>
)

// Phones leave no height to `flex: 1` in a column that is as high as its content.
const styles = StyleSheet.create({ asHighAsItsText: { flex: 0 } })
