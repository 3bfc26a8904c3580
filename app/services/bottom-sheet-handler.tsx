import { BeingBuilt } from 'app/components/being-built'
import { BottomSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import { REPORT_OBJECT_MENU } from 'app/models/report-store/report-store'
import { ShareObjectBottomSheet } from './share-sheet/share-object-bottom-sheet'

/** Sheets that stores open by id. */
export const BottomSheetHandler = () => (
  <>
    <BottomSheet sheetID={REPORT_OBJECT_MENU} snapPoints={['60%']} accessibilityLabel={translate('common.report')}>
      <BeingBuilt tx="beingBuilt.page" />
    </BottomSheet>
    <ShareObjectBottomSheet />
  </>
)
