import { Announcement } from 'app/design-system/components/atoms/announcement'
import { useFieldError } from 'app/platform/inputs/field-error'
import { observer } from 'mobx-react-lite'
import { type ReactNode, type RefObject, use, useCallback, useRef } from 'react'
import {
  type Control,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
  type RegisterOptions,
  useController,
} from 'react-hook-form'
import { type TextInput, View } from 'react-native'
import { Text } from '../legacy/text'
import { styles } from './form-cells.styles'
import { ScrollToContext } from './form-scroll-view'

interface Field<Value> {
  value: Value
  onChange: (value: Value) => void
}

interface Details {
  /** For inputs that can be focused. */
  ref: RefObject<TextInput | null>
  isWrong: boolean
}

export interface FormFieldProps<Values extends FieldValues, Name extends FieldPath<Values>> {
  form: { control: Control<Values> }
  name: Name
  /** `message` is the text that the user sees. */
  rules?: Pick<
    RegisterOptions<Values, Name>,
    'required' | 'minLength' | 'maxLength' | 'min' | 'max' | 'pattern' | 'validate'
  >
  /** Renders the cell. */
  children: (field: Field<FieldPathValue<Values, Name>>, details: Details) => ReactNode
}

/** Connects any cell or input to a form value, with its error below. Submitting scrolls to the first invalid field. */
export const FormField = observer(function FormField<Values extends FieldValues, Name extends FieldPath<Values>>({
  form,
  name,
  rules,
  children,
}: FormFieldProps<Values, Name>) {
  const { field, fieldState } = useController({ control: form.control, name, rules })
  const scrollTo = use(ScrollToContext)
  const box = useRef<View>(null)
  const input = useRef<TextInput>(null)
  const errorId = useFieldError(input, fieldState.invalid)

  const { ref: register } = field
  const setBox = useCallback(
    (view: View | null) => {
      box.current = view
      if (!view) return
      register({
        focus() {
          scrollTo(view)
          input.current?.focus()
        },
      })
    },
    [register, scrollTo],
  )

  return (
    <View ref={setBox}>
      {children({ value: field.value, onChange: field.onChange }, { ref: input, isWrong: fieldState.invalid })}
      {fieldState.error ? (
        <Announcement role="alert" id={errorId}>
          <Text preset="error" text={fieldState.error.message} style={styles.label} />
        </Announcement>
      ) : null}
    </View>
  )
}) as <Values extends FieldValues, Name extends FieldPath<Values>>(props: FormFieldProps<Values, Name>) => ReactNode
