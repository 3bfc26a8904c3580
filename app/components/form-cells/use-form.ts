import { useNavigation } from '@react-navigation/native'
import type { AlertButton } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { type LeaveQuestion, useLeaveGuard } from 'app/dialogs/use-leave-guard'
import { type TxKey, translate } from 'app/i18n/translate'
import { announce } from 'app/platform/accessibility/announce'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { useEffect, useRef, useState } from 'react'
import { type FieldPath, type FieldValues, useForm as useFields } from 'react-hook-form'

interface FormOptions<Values extends FieldValues> {
  /** The saved values. Fields that the user has not changed follow them. */
  values: Values
  /** Sends the values. `refuse` shows an error under the field that caused it. */
  save: (
    values: Values,
    refuse: (name: FieldPath<Values>, message: string) => void,
  ) => Promise<{ kind: string; code?: string }>
  /** Texts for other failures, by error code or kind. */
  failures?: Record<string, TxKey>
  /** Replaces the default unsaved-changes question. */
  question?: LeaveQuestion
  /** Closes the page by default. */
  onSaved?: (values: Values) => void
}

/**
 * The state of an edit page: react-hook-form's, and `submit`, which ignores repeated presses while it saves. Values
 * stay until the server has accepted them; leaving with unsaved changes asks first.
 */
export function useForm<Values extends FieldValues>({
  values,
  save,
  failures,
  question,
  onSaved,
}: FormOptions<Values>) {
  const navigation = useNavigation()
  const form = useFields<Values>({ values, resetOptions: { keepDirtyValues: true } })
  const { isDirty: isChanged } = form.formState
  const [isSaving, setIsSaving] = useState(false)
  const allowLeaving = useLeaveGuard(isChanged, { isSaving, question })
  const isUnderWay = useRef(false)
  const [refused, setRefused] = useState<{ name: FieldPath<Values> }>()

  // Runs after the render that ends the save: disabled fields can't be focused.
  useEffect(() => {
    if (refused) form.setFocus(refused.name)
  }, [refused, form.setFocus])

  /** Closes the page without the unsaved-changes question. */
  const leave = () => {
    if (!navigation.isFocused()) return
    allowLeaving()
    navigation.goBack()
  }

  const send = (failureButtons?: AlertButton[]) =>
    form.handleSubmit(async (entered) => {
      hideKeyboard()
      let firstRefused: FieldPath<Values> | undefined
      const refuse = (name: FieldPath<Values>, message: string) => {
        firstRefused ??= name
        form.setError(name, { message })
      }
      setIsSaving(true)
      const result = await save(entered, refuse).catch((error: unknown) => {
        recordError(error)
        return { kind: 'unknown-error' }
      })
      setIsSaving(false)
      if (result.kind !== 'ok') {
        if (firstRefused) setRefused({ name: firstRefused })
        else showFailure(result, failures, failureButtons)
        return
      }
      form.reset(entered)
      announce(translate('common.saved'))
      if (onSaved) onSaved(entered)
      else leave()
    })()

  const submitOnce = async (failureButtons?: AlertButton[]) => {
    if (isUnderWay.current) return
    isUnderWay.current = true
    await send(failureButtons)
    isUnderWay.current = false
  }
  const submit = () => submitOnce()
  /** For a bar whose back button saves: if that fails, the user can still leave the page. */
  const submitOrLeave = (): Promise<void> =>
    submitOnce([
      { tx: 'common.tryAgain', onPress: () => void submitOrLeave() },
      { tx: 'alerts.leaveWithoutSaving', style: 'destructive', onPress: leave },
      { tx: 'common.cancel', style: 'cancel' },
    ])

  return { ...form, isChanged, isSaving, submit, submitOrLeave, leave }
}
