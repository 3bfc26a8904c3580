import { firstFailure } from 'app/api/result'
import { dragByHandle } from 'app/components/drag-handle'
import { Screen } from 'app/components/screen'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow, SpacerRow, SwitchRow } from 'app/design-system/components/molecules/rows'
import { useTask } from 'app/dialogs/use-task'
import { show } from 'app/go-to/steps'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { includesText } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import Sortable from 'react-native-sortables'
import { NotFoundScreen } from '../../not-found-screen'
import { useSettingsPage } from '../use-settings-page'
import { UserSearch } from '../user-search'
import { MemberItem } from './member-item'
import { MemberSettingsMenu } from './member-settings-menu'
import { useVisibility } from './use-visibility'

/** One group of the spotlight: who is in it, in which order, and whether the community's page shows it. */
export const ManageMembersScreen = observer(function ManageMembersScreen({
  navigation,
  route,
}: ScreenProps<'communityFeaturedMembers'>) {
  const { spotlightKey } = route.params
  const { communitySettingsStore: store } = useStores()
  const { communityId, community, isGone, state, reload } = useSettingsPage(async () => {
    const results = await Promise.all([store.fetchCommunitySpotlightGroups(), store.fetchCommunitySpotlightUsers()])
    return firstFailure(results)
  })
  const { groupOf, showGroup, isBusy } = useVisibility(communityId)
  const { run, isBusy: isSaving } = useTask()
  const [search, setSearch] = useState('')
  const [chosen, setChosen] = useState<string>()
  const menu = useSheetRef()
  const list = useAnimatedRef<Animated.ScrollView>()
  const { bottom } = useSafeAreaInsets()
  const group = groupOf(spotlightKey)

  const members = store.communitySpotlightUsers
    .filter(({ spotlight_group, user }) => spotlight_group === spotlightKey && includesText(user.username, search))
    .sort((one, other) => one.order_index - other.order_index)
  const canMove = !search && !isSaving
  const move = (id: string, place: number) => {
    if (!canMove || place < 0 || place >= members.length || members[place]?.id === id) return
    void run(() => store.moveInSpotlight(communityId, spotlightKey, id, place))
  }

  if (isGone) return <NotFoundScreen />
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.navBG}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        titleText={group?.title}
        rightTx="common.add"
        onRightPress={() => show(navigation, 'communityAddFeaturedMembers', { spotlightKey })}
      />
      {community && group ? (
        <Animated.ScrollView
          ref={list}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: bottom }}
        >
          <UserSearch onChangeText={setSearch} />
          <SpacerRow />
          <SwitchRow
            titleTx="common.visibility"
            value={group.visible}
            disabled={isBusy}
            onChange={(isVisible) => showGroup(spotlightKey, isVisible)}
          />
          <SpacerRow />
          <HeaderRow titleText={group.title} />
          {members.length ? (
            <Sortable.Grid
              {...dragByHandle}
              data={members}
              keyExtractor={({ id }) => id}
              overDrag="vertical"
              scrollableRef={list}
              sortEnabled={canMove}
              onDragEnd={({ key, toIndex }) => move(key, toIndex)}
              renderItem={({ item, index }) => (
                <MemberItem
                  placement={item}
                  place={index + 1}
                  isMovable={!search}
                  onStep={(by) => move(item.id, index + by)}
                  onPress={() => {
                    setChosen(item.id)
                    menu.current?.present()
                  }}
                />
              )}
            />
          ) : (
            <ListState state={state} onRetry={reload} tx="common.noResults" />
          )}
        </Animated.ScrollView>
      ) : (
        <ListState state={state} onRetry={reload} />
      )}
      <MemberSettingsMenu
        sheetRef={menu}
        communityId={communityId}
        placement={store.communitySpotlightUsers.find(({ id }) => id === chosen)}
      />
    </Screen>
  )
})
