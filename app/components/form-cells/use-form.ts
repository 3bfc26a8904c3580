import { useNavigation } from '@react-navigation/native'
import type { TxKey } from 'app/i18n/translate'
import { recordError } from 'app/platform/crash-reports'
import { tellFailure } from 'app/utils/tell-failure'
import { useLeaveGuard } from 'app/utils/use-leave-guard'
import { useRef } from 'react'
import { type FieldPath, type FieldValues, useForm as useFields } from 'react-hook-form'
import { Keyboard } from 'react-native'

interface FormOptions<Values extends FieldValues> {
  /** What is saved at present. Fields that the user has not changed follow it. */
  values: Values
  /** Sends what was entered. `refuse` puts the words for a failure under the field that caused it. */
  save: (
    values: Values,
    refuse: (name: FieldPath<Values>, message: string) => void,
  ) => Promise<{ kind: string; code?: string }>
  /** Words for other failures, by the server's code or by kind. */
  failures?: Record<string, TxKey>
  /** Closes the page unless given. */
  onSaved?: (values: Values) => void
}

/**
 * The state of a page that edits something: react-hook-form's, and `submit`, which saves once however often it is
 * pressed. What was entered stays until the server has taken it; leaving without a save asks.
 */
export function useForm<Values extends FieldValues>({ values, save, failures, onSaved }: FormOptions<Values>) {
  const navigation = useNavigation()
  const form = useFields<Values>({ values, resetOptions: { keepDirtyValues: true } })
  const { isDirty: isChanged, isSubmitting: isSaving } = form.formState
  const allowLeaving = useLeaveGuard(isChanged, { isSaving })
  const isUnderWay = useRef(false)

  /** Closes the page without a question. */
  const leave = () => {
    if (!navigation.isFocused()) return
    allowLeaving()
    navigation.goBack()
  }

  const send = form.handleSubmit(async (entered) => {
    Keyboard.dismiss()
    let isRefused = false
    const refuse = (name: FieldPath<Values>, message: string) => {
      isRefused = true
      form.setError(name, { message }, { shouldFocus: true })
    }
    const result = await save(entered, refuse).catch((error: unknown) => {
      recordError(error)
      return { kind: 'unknown-error' }
    })
    if (result.kind !== 'ok') {
      if (!isRefused) tellFailure(result, failures)
      return
    }
    form.reset(entered)
    if (onSaved) onSaved(entered)
    else leave()
  })

  const submit = async () => {
    if (isUnderWay.current) return
    if (!isChanged) return leave()
    isUnderWay.current = true
    await send()
    isUnderWay.current = false
  }

  return { ...form, isChanged, isSaving, submit, leave }
}
