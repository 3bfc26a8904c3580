import { LiveTextWithEntities } from '../../atoms/text-with-entities'
import { Field } from '../inputs/field'
import type { EntityFieldProps } from './entity-field.types'

/** An input that highlights mentions and links while they are typed. */
export const EntityField = ({ content, value, scrolled: _, onScroll, ...props }: EntityFieldProps) => (
  <Field {...props} drawnText={value} onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}>
    <LiveTextWithEntities {...content} />
  </Field>
)
