import { firstFailure } from 'app/api/result'
import { Screen } from 'app/components/screen'
import { ListEnd, ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow, LabelRow, SpacerRow, TextRow } from 'app/design-system/components/molecules/rows'
import { askFirst } from 'app/dialogs/alerts'
import { useTask } from 'app/dialogs/use-task'
import { show } from 'app/go-to/steps'
import { type TxKey, translate } from 'app/i18n/translate'
import type { Community, CommunityPermission } from 'app/models/community-store/community'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { ScrollView } from 'react-native'
import { NotFoundScreen } from '../not-found-screen'
import { CommunityPictures } from './community-pictures'
import { RestrictRow } from './restrict-row'
import { DangerRow, SettingsRow } from './settings-row'
import { useSettingsPage } from './use-settings-page'

type Props = ScreenProps<'communitySettingsScreen'>

/** The first page of a community's settings. Staff only see what their role permits. */
export const CommunitySettingsScreen = observer(function CommunitySettingsScreen({ navigation, route }: Props) {
  const { communityId } = route.params
  const { communitySettingsStore, communityStore } = useStores()
  const isHeld = communitySettingsStore.communityId === communityId && Boolean(communitySettingsStore.community)
  const { community, isGone, state, reload } = useSettingsPage(async () => {
    if (isHeld) void communitySettingsStore.fetchCommunity() // a colleague may have changed it
    // Loaded each time, since the user's role may have changed.
    const rights = await communityStore.fetchCommunityPermissions(communityId)
    const may = (permission: CommunityPermission) => communityStore.checkCommunityPermissions(communityId, permission)
    if (!may('mod_community'))
      return rights.kind === 'ok' && !may('deactivate_community') ? { kind: 'forbidden' } : rights
    const { fetchCommunityMemberRoles, fetchReviewActionsCount } = communitySettingsStore
    return firstFailure(await Promise.all([fetchCommunityMemberRoles(), fetchReviewActionsCount()]))
  })
  // Until the permissions have loaded, the menu would only show the owner, with no explanation.
  const areRightsKnown = communityStore.communityPermissions.has(communityId)
  if (isGone) return <NotFoundScreen />
  return (
    <Screen backgroundColor={palette.navBG}>
      <NavigationBar leftPreset="back_button" titleTx="communitySettings.title" />
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        {!community || !areRightsKnown ? (
          <ListState state={state} onRetry={reload} />
        ) : community.is_deactivated ? (
          <Deactivated community={community} />
        ) : (
          <>
            <Menu navigation={navigation} community={community} />
            {state === 'error' ? <ListEnd state={state} onRetry={reload} /> : null}
          </>
        )}
      </ScrollView>
    </Screen>
  )
})

const useMay = ({ id }: Community) => {
  const { checkCommunityPermissions } = useStores().communityStore
  return {
    mayManage: checkCommunityPermissions(id, 'manage_community'),
    mayModerate: checkCommunityPermissions(id, 'mod_community'),
    mayDeactivate: checkCommunityPermissions(id, 'deactivate_community'),
    mayTransfer: checkCommunityPermissions(id, 'transfer_ownership'),
  }
}

const Deactivated = observer(({ community }: { community: Community }) => {
  const { communitySettingsStore } = useStores()
  const { run, isBusy } = useTask()
  const { mayDeactivate } = useMay(community)
  const ask = () =>
    askFirst({
      titleTx: 'communitySettings.reactivateCommunity',
      messageTx: 'communitySettings.confirm',
      confirmTx: 'communitySettings.reactivate',
      onConfirm: () => run(() => communitySettingsStore.reactivateCommunity(community.id)),
    })
  return (
    <>
      <SpacerRow />
      {mayDeactivate ? (
        <DangerRow titleTx="communitySettings.reactivateCommunity" onPress={ask} disabled={isBusy} />
      ) : null}
    </>
  )
})

const Menu = observer(({ navigation, community }: Pick<Props, 'navigation'> & { community: Community }) => {
  const { communitySettingsStore: store } = useStores()
  const { run, isBusy } = useTask()
  const { mayManage, mayModerate, mayDeactivate, mayTransfer } = useMay(community)
  const { id } = community
  const review = (defaultActionType: 'Media' | 'Violation') => () =>
    show(navigation, 'reviewReportScreen', { community_id: id, defaultActionType })
  const deactivate = () =>
    askFirst({
      titleTx: 'communitySettings.deactivateCommunity',
      messageTx: 'communitySettings.confirm',
      confirmTx: 'communitySettings.deactivate',
      onConfirm: () => run(() => store.deactivateCommunity(id)),
    })

  return (
    <>
      {mayManage ? <CommunityPictures community={community} /> : null}
      {mayModerate ? (
        <>
          <SpacerRow />
          <HeaderRow titleTx="common.review" />
          <SettingsRow
            titleTx="communitySettings.postRequest"
            rightText={count('countRequest', store.communityPostRequestsCount)}
            onPress={review('Media')}
          />
          <SettingsRow
            titleTx="communitySettings.userReports"
            rightText={count('countReport', store.communityReportsCount)}
            onPress={review('Violation')}
          />
          <SettingsRow
            titleTx="communitySettings.activityLog"
            onPress={() => show(navigation, 'activityLogScreen', { community_id: id })}
          />
        </>
      ) : null}
      {mayManage ? (
        <>
          <SpacerRow />
          <HeaderRow titleTx="common.details" />
          <SettingsRow
            titleTx="communitySettings.general"
            onPress={() => show(navigation, 'communityGeneralSettings', undefined)}
          />
          <SettingsRow
            titleTx="communitySettings.rules"
            onPress={() => show(navigation, 'communityEditRules', undefined)}
          />
          <SettingsRow
            titleTx="communitySettings.links"
            onPress={() => show(navigation, 'communityActionButtonSettings', undefined)}
          />
        </>
      ) : null}
      {mayModerate ? (
        <>
          <SpacerRow />
          <HeaderRow titleTx="communitySettings.memberManagment" />
          <SettingsRow
            titleTx="communitySettings.members"
            onPress={() => show(navigation, 'communityManageRoles', undefined)}
          />
        </>
      ) : null}
      {mayManage ? (
        <>
          <SettingsRow
            titleTx="communitySettings.spotlight"
            subTitleTx="communitySettings.spotlightRowSubtitle"
            onPress={() => show(navigation, 'spotlightScreen', undefined)}
          />
          <SpacerRow />
          <HeaderRow titleTx="communitySettings.generalSettings" />
          <RestrictRow community={community} />
        </>
      ) : null}
      <SpacerRow />
      <TextRow
        titleTx="communitySettings.pageOwner"
        subTitleText={store.owner?.username}
        subTitleColor="darkGrey"
        rightIcon="lock"
      />
      <LabelRow tx="communitySettings.pageOwnerInfo" />
      {mayDeactivate ? (
        <>
          <HeaderRow titleTx="communitySettings.ownerSettings" />
          <DangerRow titleTx="communitySettings.deactivateCommunity" onPress={deactivate} disabled={isBusy} />
        </>
      ) : null}
      {mayTransfer ? (
        <DangerRow
          titleTx="communitySettings.transferOwnership"
          onPress={() => show(navigation, 'communityTransferOwnershipScreen', { communityId: id })}
        />
      ) : null}
    </>
  )
})

/** "1 Report", "2 Reports" */
const count = (key: 'countRequest' | 'countReport', count?: number) =>
  count === undefined ? undefined : translate(`communitySettings.${key}${count > 1 ? 's' : ''}` as TxKey, { count })
