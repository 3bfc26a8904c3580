import type { ComponentProps, ReactNode } from 'react'
import type { FieldPathByValue, FieldValues } from 'react-hook-form'
import { FormField, type FormFieldProps } from './form-field'
import { FormTextField } from './form-text-field'

type FormInputProps<Values extends FieldValues, Name extends FieldPathByValue<Values, string>> = Omit<
  FormFieldProps<Values, Name>,
  'children'
> &
  Omit<ComponentProps<typeof FormTextField>, 'value' | 'onChangeText' | 'forwardedRef'>

/** A text input for a form value, in a cell. */
export const FormInput = <Values extends FieldValues, Name extends FieldPathByValue<Values, string>>({
  form,
  name,
  rules,
  ...input
}: FormInputProps<Values, Name>): ReactNode => (
  <FormField {...{ form, name, rules }}>
    {({ value, onChange }, { ref }) => (
      <FormTextField {...input} value={value} onChangeText={onChange as (text: string) => void} forwardedRef={ref} />
    )}
  </FormField>
)
