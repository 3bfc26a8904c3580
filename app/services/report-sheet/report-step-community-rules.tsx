import { useLoad } from 'app/components/use-load'
import { Line } from 'app/design-system/components/atoms/line'
import { useSheetList } from 'app/design-system/components/molecules/bottom-sheet/in-sheet'
import { FillInput } from 'app/design-system/components/molecules/inputs'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { HeaderRow, TextRow } from 'app/design-system/components/molecules/rows'
import type { Community, CommunityRule } from 'app/models/community-store/community'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { getSnapshot } from 'mobx-state-tree'
import { use, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ReportMenuContext } from './report-menu-context'
import { ReportStep } from './report-step'
import { ReportStepFooter } from './report-step-footer'

const PICTURE_SIZE = 40

/** Which rule of which community was broken, and how. */
export function ReportStepCommunityRules() {
  const { username, setCategory, finishReport } = use(ReportMenuContext)
  const [communityId, setCommunityId] = useState<string>()
  const [ruleId, setRuleId] = useState<string>()
  const [description, setDescription] = useState('')

  if (!communityId) {
    return (
      <ReportStep tx="reportSheet.community-rule-violation" onPressBack={() => setCategory(undefined)}>
        <HeaderRow titleTx="reportSheet.selectCommunity" />
        <Communities onChoose={({ id }) => setCommunityId(id)} />
      </ReportStep>
    )
  }
  if (!ruleId) {
    return (
      <ReportStep tx="reportSheet.community-rule-violation" onPressBack={() => setCommunityId(undefined)}>
        <HeaderRow titleTx="reportSheet.whichRuleDidUser" titleTxOptions={{ user: username }} />
        <Rules communityId={communityId} onChoose={({ id }) => setRuleId(id)} />
      </ReportStep>
    )
  }
  return (
    <ReportStep tx="common.description" onPressBack={() => (description ? setDescription('') : setRuleId(undefined))}>
      <HeaderRow titleTx="reportSheet.enterDescriptionHeader" />
      <FillInput
        placeholderTx="reportSheet.enterDescriptionPlaceholder"
        value={description}
        onChangeText={setDescription}
        clearButtonMode="never"
        multiline
        style={styles.description}
      />
      <Line />
      <ReportStepFooter
        disabled={!description}
        onPress={() =>
          finishReport({
            category: 'community-rule-violation',
            message: description,
            community_id: communityId,
            rule_id: ruleId,
          })
        }
      />
    </ReportStep>
  )
}

interface ChoicesProps<Item> {
  onChoose: (item: Item) => void
}

const Communities = observer(({ onChoose }: ChoicesProps<Community>) => {
  const { communityStore } = useStores()
  const List = useSheetList()
  const { communitiesState: state, userCommunities, fetchUserCommunities } = communityStore
  useEffect(() => void fetchUserCommunities(), [fetchUserCommunities])
  return (
    <List
      data={state === 'pending' ? [] : userCommunities.slice()}
      keyExtractor={({ id }) => id}
      ListEmptyComponent={
        <ListState state={state} onRetry={() => void fetchUserCommunities()} tx="discoverScreen.communitiesNotFound" />
      }
      renderItem={({ item }) => (
        <TextRow
          titleText={item.name}
          titleNumberOfLines={2}
          leftImgSource={item.img_url}
          leftImgSize={PICTURE_SIZE}
          leftImgStyle={styles.picture}
          onPress={() => onChoose(item)}
        />
      )}
    />
  )
})

const Rules = ({ communityId, onChoose }: ChoicesProps<CommunityRule> & { communityId: string }) => {
  const { communityStore } = useStores()
  const List = useSheetList()
  // Kept here: a reload of the communities brings them without their rules.
  const [rules, setRules] = useState<CommunityRule[]>([])
  const { state, reload } = useLoad(async () => {
    const community = communityStore.communityById(communityId)
    const result = await community?.fetchRules()
    if (result?.kind === 'ok') setRules(community?.rules.map((rule) => getSnapshot(rule)) ?? [])
    return result
  })
  return (
    <List
      data={rules}
      keyExtractor={({ id }) => id}
      ListEmptyComponent={<ListState state={state} onRetry={reload} tx="common.listIsEmpty" />}
      renderItem={({ item }) => (
        <TextRow titleText={item.title} titleNumberOfLines={3} rightIcon="grayCarrot" onPress={() => onChoose(item)} />
      )}
    />
  )
}

const styles = StyleSheet.create({
  picture: { borderRadius: moderateScale(PICTURE_SIZE / 2) },
  /** Longer texts scroll within the field, so that the button below stays above the keyboard. */
  description: { maxHeight: moderateScale(150) },
})
