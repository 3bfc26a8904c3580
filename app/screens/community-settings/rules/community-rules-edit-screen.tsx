import { dragByHandle } from 'app/components/drag-handle'
import { Screen } from 'app/components/screen'
import { SearchBar } from 'app/components/search-bar'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow } from 'app/design-system/components/molecules/rows'
import { useTask } from 'app/dialogs/use-task'
import { show } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import type { CommunityRule } from 'app/models/community-store/community'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { includesText } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import Sortable from 'react-native-sortables'
import { NotFoundScreen } from '../../not-found-screen'
import { useSettingsPage } from '../use-settings-page'
import { CreateRuleMenu } from './create-rule-menu'
import { OwnRuleTile } from './own-rule-tile'
import { gap, gridStyles } from './rule-tile'

/** The rules that members see, in their order, and the drafts. */
export const CommunityRulesEditScreen = observer(function CommunityRulesEditScreen({
  navigation,
}: ScreenProps<'communityEditRules'>) {
  const { communitySettingsStore: store } = useStores()
  const { community, communityId, isGone, state, reload } = useSettingsPage(store.fetchCommunityRules)
  const { run, isBusy: isSaving } = useTask()
  const [search, setSearch] = useState('')
  const menu = useSheetRef()
  const list = useAnimatedRef<Animated.ScrollView>()
  const { bottom } = useSafeAreaInsets()

  const isFound = ({ title }: CommunityRule) => includesText(title, search)
  const drafts = store.communityRules.filter((rule) => !rule.published && isFound(rule))
  const published = store.communityRules
    .filter((rule) => rule.published)
    .sort((one, other) => one.order_index - other.order_index)
  const current = published.filter(isFound)
  const canMove = !search && !isSaving

  const move = (id: string, place: number) => {
    if (!canMove || place < 0 || place >= current.length || current[place]?.id === id) return
    void run(() => store.moveCommunityRule(communityId, id, place))
  }
  const edit = (rule: CommunityRule) =>
    show(navigation, 'addRule', {
      isEditRule: true,
      ruleId: rule.id,
      ruleTitle: rule.title,
      ruleDescription: rule.description ?? undefined,
      ruleImage: rule.img_url ?? undefined,
      published: rule.published,
      isRecommended: Boolean(rule.community_rules_recommended_id),
    })

  if (isGone) return <NotFoundScreen />
  return (
    <Screen backgroundColor={palette.white}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        titleTx="communityEditRules.communityRules"
        rightTx="common.add"
        onRightPress={() => menu.current?.present()}
      />
      {community && (state === 'done' || store.communityRules.length) ? (
        <Animated.ScrollView
          ref={list}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: bottom + gap }}
        >
          <SearchBar
            onChangeText={setSearch}
            placeholder={translate('communityEditRules.searchRules')}
            containerStyle={gridStyles.search}
          />
          <HeaderRow titleTx="communityEditRules.current" />
          {current.length || search ? (
            <View style={gridStyles.sortable}>
              <Sortable.Grid
                {...dragByHandle}
                data={current}
                keyExtractor={({ id }) => id}
                columns={2}
                columnGap={gap}
                rowGap={gap}
                scrollableRef={list}
                sortEnabled={canMove}
                onDragEnd={({ key, toIndex }) => move(key, toIndex)}
                renderItem={({ item, index }) => (
                  <OwnRuleTile
                    rule={item}
                    place={published.indexOf(item) + 1}
                    canMove={canMove}
                    onEdit={() => edit(item)}
                    onStep={(by) => move(item.id, index + by)}
                  />
                )}
              />
            </View>
          ) : (
            <ListState state={state} onRetry={reload} text={noRules()} />
          )}
          {drafts.length ? (
            <>
              <HeaderRow titleTx="communityEditRules.draftRules" />
              <View style={gridStyles.grid}>
                {drafts.map((rule) => (
                  <OwnRuleTile key={rule.id} rule={rule} onEdit={() => edit(rule)} />
                ))}
              </View>
            </>
          ) : null}
        </Animated.ScrollView>
      ) : (
        <ListState state={state} onRetry={reload} />
      )}
      <CreateRuleMenu
        sheetRef={menu}
        onCustom={(ruleTitle) => show(navigation, 'addRule', { isEditRule: false, ruleTitle })}
        onRecommended={() => show(navigation, 'recommendedRulesScreen', undefined)}
      />
    </Screen>
  )
})

const noRules = () =>
  `${translate('communityEditRules.noCurrentRules')}\n${translate('communityEditRules.pleaseCreateRules')}`
