import { AgeVerificationBottomSheet } from './age-verification/age-verification-bottom-sheet'
import { ReportMenuBottomSheet } from './report-sheet/report-menu-bottom-sheet'
import { ShareObjectBottomSheet } from './share-sheet/share-object-bottom-sheet'

/** Sheets that stores open by id. */
export const BottomSheetHandler = () => (
  <>
    <AgeVerificationBottomSheet />
    <ReportMenuBottomSheet />
    <ShareObjectBottomSheet />
  </>
)
