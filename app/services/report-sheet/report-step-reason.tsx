import { MultiSelectList } from 'app/design-system/components/molecules/multi-select-list'
import { use, useState } from 'react'
import { subcategories } from './report-categories'
import { ReportMenuContext } from './report-menu-context'
import { ReportStep } from './report-step'
import { ReportStepFooter } from './report-step-footer'

const ReportStepReason = ({ category }: { category: 'inappropriate-content' | 'suspicious-account' }) => {
  const { setCategory, finishReport } = use(ReportMenuContext)
  const [chosen, setChosen] = useState<string[]>([])
  return (
    <ReportStep tx={`reportSheet.${category}`} onPressBack={() => setCategory(undefined)}>
      <MultiSelectList
        items={subcategories[category]}
        selectedItems={chosen}
        setSelectedItems={setChosen}
        singleSelect
        titleNumberOfLines={2}
        subTitleNumberOfLines={2}
      />
      <ReportStepFooter disabled={!chosen.length} onPress={() => finishReport({ category, sub_category: chosen[0] })} />
    </ReportStep>
  )
}

export const ReportStepInappropriate = () => <ReportStepReason category="inappropriate-content" />
export const ReportStepSuspiciousAccount = () => <ReportStepReason category="suspicious-account" />
