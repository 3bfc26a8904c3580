import { PdfDocument } from 'app/components/pdf-document'
import { type LegalDocument, legalPdfUrls } from 'app/config/links'
import { NavigationBar } from 'app/design-system'
import { useTask } from 'app/dialogs/use-task'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { useState } from 'react'
import { type PopupProps, PopupWindow } from '../../popup-window'
import { TermsSummary } from './terms-summary'

/** New terms must be accepted to continue; they can be read right here. */
export const UpdatedTermsModal = ({ isVisible, close }: PopupProps) => {
  const { userStore } = useStores()
  const [isChecked, setIsChecked] = useState(false)
  const { isBusy: isSubmitting, run } = useTask()
  const [document, setDocument] = useState<LegalDocument>()
  const closeDocument = () => setDocument(undefined)

  const confirm = async () => {
    if (await run(() => userStore.acceptNewPolicy(userStore.newPolicyUpdate?.version ?? ''))) close()
  }

  return (
    <PopupWindow isVisible={isVisible} onBack={closeDocument}>
      {document ? (
        <>
          <NavigationBar
            backgroundColor="white"
            titleTx={`common.${document}`}
            leftPreset="back_button"
            onLeftPress={closeDocument}
            rightTx="common.done"
            rightTextColor={palette.tolvaBlue}
            onRightPress={closeDocument}
          />
          <PdfDocument url={legalPdfUrls[document]} />
        </>
      ) : (
        <>
          <NavigationBar backgroundColor="white" titleTx="updatedTermsPopUp.termsOfUse" />
          <TermsSummary
            isChecked={isChecked}
            isSubmitting={isSubmitting}
            onCheck={setIsChecked}
            onRead={setDocument}
            onConfirm={confirm}
          />
        </>
      )}
    </PopupWindow>
  )
}
