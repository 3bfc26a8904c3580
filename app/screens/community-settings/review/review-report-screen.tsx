import { CommunityTakeActionMenu, type ReportToSettle } from 'app/components/community-take-action-menu'
import { useConfirmationModal } from 'app/components/confirmation-modal'
import { Screen } from 'app/components/screen'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { askFirst, showGeneralAlert } from 'app/dialogs/alerts'
import { showModerationFailure } from 'app/dialogs/show-moderation-failure'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import type { CommunityUserReport } from 'app/models/community-settings-store/moderation-records'
import type { UserMedia } from 'app/models/records/user-media'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { NotFoundScreen } from '../../not-found-screen'
import { useSettingsPage } from '../use-settings-page'
import { UserSearch } from '../user-search'
import { Actions } from './actions'
import { ReportScreenContext } from './report-screen-context'

/** What waits for the staff of a community: reports, and posts that tag it. */
export const ReviewReportScreen = observer(function ReviewReportScreen({ route }: ScreenProps<'reviewReportScreen'>) {
  const { communitySettingsStore: store } = useStores()
  const showConfirmationModal = useConfirmationModal()
  const { communityId, isGone, state, reload } = useSettingsPage(() => {
    void store.community?.fetchRules() // reports refer to the broken rule by id
    return store.fetchReviewActions()
  })
  const { run } = useTask()
  const [search, setSearch] = useState('')
  const [report, setReport] = useState<ReportToSettle>()
  const penalties = useSheetRef()

  /** Reloads also after a failure: another moderator may have been faster. */
  const settle = async (task: () => Promise<{ kind: string }>) => {
    const isDone = await run(task, showModerationFailure)
    void reload()
    return isDone
  }
  const nameOf = (id: string) => ({ username: store.getCommunityReviewUsername(id) ?? translate('common.user') })

  const removeOfDeleted = ({ id, canRemove }: CommunityUserReport) => {
    if (!canRemove) return showGeneralAlert({ titleTx: 'reportReview.authorDeleted' })
    askFirst({
      titleTx: 'reportReview.removeContent',
      confirmTx: 'common.remove',
      onConfirm: async () => {
        if (await settle(() => store.communityReportTakeAction(communityId, id, 'notify-user')))
          showConfirmationModal({ icon: 'checkLine', tx: 'reportReview.contentRemoved' })
      },
    })
  }

  const context = {
    search,
    communityId,
    onPressApprove: ({ id, updated_at }: UserMedia) =>
      askFirst({
        titleTx: 'reportReview.approvePost',
        titleTxOptions: nameOf(id),
        confirmTx: 'common.approve',
        confirmStyle: 'default',
        onConfirm: () => settle(() => store.approveTaggedMedia(communityId, id, updated_at?.getTime())),
      }),
    onPressDeny: (id: string) =>
      askFirst({
        titleTx: 'reportReview.denyPost',
        titleTxOptions: nameOf(id),
        confirmTx: 'common.deny',
        onConfirm: () => settle(() => store.rejectTaggedMedia(communityId, id)),
      }),
    onPressKeep: ({ id }: CommunityUserReport) =>
      askFirst({
        titleTx: 'reportReview.dismissUserReport',
        confirmTx: 'common.dismiss',
        onConfirm: () => settle(() => store.communityReportDismiss(communityId, id)),
      }),
    onPressRemove(chosen: CommunityUserReport) {
      const { id, reportedUser, canRemove } = chosen
      if (!reportedUser) return removeOfDeleted(chosen)
      setReport({ id, username: reportedUser.username, canRemove: Boolean(canRemove) })
      penalties.current?.present()
    },
  }
  if (isGone) return <NotFoundScreen />
  return (
    <Screen>
      <NavigationBar leftPreset="back_button" titleTx="common.review" backgroundColor="white" />
      <UserSearch placeholderTx="communitySettings.searchForUser" onChangeText={setSearch} />
      <ReportScreenContext value={context}>
        {store.communityReports.length || state === 'done' ? (
          <Actions items={store.communityReports} defaultActionType={route.params.defaultActionType} />
        ) : (
          <ListState state={state} onRetry={reload} />
        )}
      </ReportScreenContext>
      <CommunityTakeActionMenu
        sheetRef={penalties}
        communityUserReport={report}
        communityId={communityId}
        onFinish={reload}
      />
    </Screen>
  )
})
