import type { ReportPayload } from 'app/api/records/community-settings'
import { showFailure } from 'app/dialogs/show-failure'
import { translate } from 'app/i18n/translate'
import type { ReportStore, ReportTarget } from 'app/models/report-store/report-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { Reachable } from 'app/platform/accessibility/reachable'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { palette } from 'app/theme/design-system'
import { type ComponentType, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ReportCategory } from './report-categories'
import { ReportMenuContext } from './report-menu-context'
import { ReportStepCheating } from './report-step-cheating'
import { ReportStepCommunityRules } from './report-step-community-rules'
import { ReportStepFinish } from './report-step-finish'
import { ReportStepMain } from './report-step-main'
import { ReportStepInappropriate, ReportStepSuspiciousAccount } from './report-step-reason'

/** The other categories are sent at once. */
const steps: { [Category in ReportCategory]?: ComponentType } = {
  'inappropriate-content': ReportStepInappropriate,
  'community-rule-violation': ReportStepCommunityRules,
  'suspicious-account': ReportStepSuspiciousAccount,
  'cheating-hacking': ReportStepCheating,
}

/** The steps of a report, from its reason to the thanks. Mounted with the sheet, so it starts empty. */
export function ReportMenu() {
  const { reportStore } = useStores()
  const [target] = useState(reportStore.target) // the store forgets it before the sheet has slid out
  const [category, setCategory] = useState<ReportCategory>()
  const [progress, setProgress] = useState<'sending' | 'sent'>()

  const closeSheet = () => {
    reportStore.closeReportMenu()
    reportStore.clearReportData()
  }
  const finishReport = async (payload: ReportPayload) => {
    if (!target) return closeSheet()
    hideKeyboard()
    setProgress('sending')
    const result = await send(reportStore, target, payload)
    setProgress(result.kind === 'ok' ? 'sent' : undefined)
    showFailure(result)
  }
  const chooseCategory = (chosen?: ReportCategory) =>
    chosen && !steps[chosen] ? void finishReport({ category: chosen }) : setCategory(chosen)

  const Step = (category && steps[category]) ?? ReportStepMain
  return (
    <ReportMenuContext
      value={{ target, username: nameOf(target), setCategory: chooseCategory, finishReport, closeSheet }}
    >
      {/* Stays mounted with its input, in case sending fails. */}
      <Reachable isReachable={!progress} style={styles.step}>
        <Step />
      </Reachable>
      {progress ? (
        <View style={styles.finish}>
          <ReportStepFinish isSent={progress === 'sent'} />
        </View>
      ) : null}
    </ReportMenuContext>
  )
}

function nameOf(target?: ReportTarget) {
  if (!target) return translate('common.user')
  if ('user' in target) return target.user.username
  if ('media' in target) return target.media.username
  return 'comment' in target ? target.comment.username : target.community.name
}

function send(reportStore: ReportStore, target: ReportTarget, payload: ReportPayload) {
  if ('user' in target) return reportStore.reportUser(target.user.user_id, payload)
  if ('media' in target) return reportStore.reportMedia(target.media.media_id, payload)
  if ('comment' in target) return reportStore.reportComment(target.comment.comment_id, payload)
  return reportStore.reportCommunity(target.community.community_id, payload)
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  finish: { ...StyleSheet.absoluteFill, backgroundColor: palette.white },
})
