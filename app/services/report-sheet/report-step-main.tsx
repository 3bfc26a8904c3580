import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { HeaderRow, TextRow } from 'app/design-system/components/molecules/rows'
import { use } from 'react'
import { categoriesFor } from './report-categories'
import { ReportMenuContext } from './report-menu-context'
import { ReportStep } from './report-step'

export function ReportStepMain() {
  const { target, username, setCategory, closeSheet } = use(ReportMenuContext)
  return (
    <ReportStep tx="reportSheet.reportUserTitle" txOptions={{ user: username }} onPressBack={closeSheet}>
      <BottomSheetScrollView>
        <HeaderRow titleTx="reportSheet.reasonForReport" />
        {categoriesFor(target).map((category) => (
          <TextRow
            key={category}
            titleTx={`reportSheet.${category}`}
            titleNumberOfLines={2}
            rightIcon="grayCarrot"
            onPress={() => setCategory(category)}
          />
        ))}
      </BottomSheetScrollView>
    </ReportStep>
  )
}
