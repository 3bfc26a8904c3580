import { TextWithEntities } from '../../atoms/text-with-entities'
import { Field } from '../inputs/field'
import type { EntityFieldProps } from './entity-field.types'

/** A field that shows mentions and links as such while they are being written. */
export const EntityField = ({ content, value: _, scrolled: __, onScroll, ...props }: EntityFieldProps) => (
  <Field {...props} onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}>
    <TextWithEntities {...content} />
  </Field>
)
