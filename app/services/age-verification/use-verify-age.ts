import { generalErrorAlert, showGeneralAlert } from 'app/dialogs/alerts'
import { useTask } from 'app/dialogs/use-task'
import { waitForNavAnim } from 'app/go-to'
import {
  AGE_VERIFICATION_BOTTOMSHEET,
  UserAgeVerificationStatuses,
} from 'app/models/age-verification-store/age-verification-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { useEffect, useRef } from 'react'
import { useIDScanner } from './id-scanner'

/** Scans a document and lets the server decide by the birthday on it. */
export function useVerifyAge() {
  const { ageVerificationStore, bottomSheetStore } = useStores()
  const { isBusy: isSending, run } = useTask()
  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])

  const tellResult = async () => {
    await ageVerificationStore.showAgeVerificationStatus()
    if (ageVerificationStore.status === UserAgeVerificationStatuses.NOT_ELIGIBLE)
      showGeneralAlert({
        titleTx: 'ageVerification.tooYoung',
        messageTx: isTyped ? 'ageVerification.correctBirthday' : undefined,
      })
  }
  const { openScanner, scanner, isTyped } = useIDScanner(async (scans) => {
    if (!scans) generalErrorAlert()
    const [scan] = scans ?? []
    if (!scan) return true
    const { day, month, year } = scan.dateOfBirth ?? {}
    if (scan.isExpired || !day || !month || !year) {
      showGeneralAlert({
        titleTx: scan.isExpired ? 'ageVerification.idExpired' : 'ageVerification.idUnreadable',
        messageTx: 'ageVerification.pleaseRetry',
      })
      return false
    }
    return run(async () => {
      const result = await ageVerificationStore.verifyAge(`${month}/${day}/${year}`)
      if (result.kind !== 'ok') return result
      await new Promise<void>(waitForNavAnim)
      if (isOpen.current) bottomSheetStore.closeSheet(AGE_VERIFICATION_BOTTOMSHEET)
      void tellResult()
      return result
    })
  })
  return { openScanner, isSending, scanner, isTyped }
}
