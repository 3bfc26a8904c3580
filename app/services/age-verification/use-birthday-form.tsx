import { SlidePanel } from 'app/components/slide-panel'
import { translate } from 'app/i18n/translate'
import { useState } from 'react'
import { BirthdayForm } from './birthday-form'
import type { IDScan } from './id-scanner.types'

/** Stands in for a scanner: asks for the birthday, and answers as if it had been read from a document. */
export function useBirthdayForm() {
  const [request, setRequest] = useState<{ answer: (scans: IDScan[]) => void }>()
  return {
    scanID: () => new Promise<IDScan[]>((answer) => setRequest({ answer })),
    scanner: request ? (
      <SlidePanel
        accessibilityLabel={translate('signupBirthdayScreen.whensYourBirthday')}
        onGone={() => {
          request.answer([])
          setRequest(undefined)
        }}
      >
        {(goBack) => (
          <BirthdayForm
            onCancel={goBack}
            onDone={(dateOfBirth) => {
              request.answer([{ isExpired: false, dateOfBirth }]) // the first answer counts
              goBack()
            }}
          />
        )}
      </SlidePanel>
    ) : null,
  }
}
