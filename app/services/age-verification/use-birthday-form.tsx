import { SlidePanel } from 'app/components/slide-panel'
import { translate } from 'app/i18n/translate'
import { useState } from 'react'
import { BirthdayForm } from './birthday-form'
import type { IDScannerModule } from './id-scanner.types'

/** Stands in for a scanner: asks for the birthday, and answers as if it had been read from a document. */
export const useBirthdayForm: IDScannerModule['useIDScanner'] = (onScan) => {
  const [isOpen, setIsOpen] = useState(false)
  return {
    isTyped: true,
    openScanner: () => setIsOpen(true),
    scanner: isOpen ? (
      <SlidePanel
        accessibilityLabel={translate('signupBirthdayScreen.whensYourBirthday')}
        onGone={() => setIsOpen(false)}
      >
        {(goBack) => (
          <BirthdayForm
            onCancel={goBack}
            onDone={async (dateOfBirth) => {
              if (await onScan([{ isExpired: false, dateOfBirth }])) goBack()
            }}
          />
        )}
      </SlidePanel>
    ) : null,
  }
}
