import { useEffect, useId } from 'react'
import type { UseFieldError } from './field-error.types'

export const useFieldError: UseFieldError = (field, isWrong) => {
  const id = useId()
  useEffect(() => {
    const element = field.current
    if (!isWrong || !(element instanceof HTMLElement)) return
    element.setAttribute('aria-invalid', 'true')
    element.setAttribute('aria-describedby', id)
    return () => {
      element.removeAttribute('aria-invalid')
      element.removeAttribute('aria-describedby')
    }
  }, [field, isWrong, id])
  return id
}
