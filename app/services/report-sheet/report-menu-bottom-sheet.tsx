import { BottomSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import { lazy } from 'app/lazy/lazy'
import { REPORT_OBJECT_MENU } from 'app/models/report-store/report-store'
import { IS_WEB } from 'app/platform/constants'
import { useKeyboardShown } from 'app/platform/inputs/use-keyboard-shown'

const ReportMenu = lazy(() => import('./report-menu'), 'ReportMenu')

/** What `reportStore.openReportMenu` opens. */
export const ReportMenuBottomSheet = () => {
  const isTyping = useKeyboardShown() && !IS_WEB
  return (
    <BottomSheet
      sheetID={REPORT_OBJECT_MENU}
      snapPoints={[isTyping ? '95%' : '80%']}
      accessibilityLabel={translate('common.report')}
    >
      <ReportMenu />
    </BottomSheet>
  )
}
