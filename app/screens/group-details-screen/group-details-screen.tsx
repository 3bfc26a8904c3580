import { FormTextCell } from 'app/components/form-cells'
import { Header } from 'app/components/legacy/header'
import { Loader } from 'app/components/legacy/loader'
import { Screen } from 'app/components/screen'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { useTask } from 'app/dialogs/use-task'
import { goToGroupDetailsMemberListScreen, goToGroupDetailsMutualGamesScreen } from 'app/go-to'
import type { ScreenProps } from 'app/navigators/routes'
import { color, spacing, themePalette } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useGroup } from '../group-screen/use-group'
import { GroupPicture } from './group-picture'
import { renameGroup } from './rename-group'
import { useEndGroup } from './use-end-group'

/** The group's name and picture, which managers can edit, its members and games, and how to leave or delete it. */
export const GroupDetailsScreen = observer(function GroupDetailsScreen({
  route,
  navigation,
}: ScreenProps<'groupDetailsScreen'>) {
  const { groupId } = route.params
  const { group, notice } = useGroup(groupId)
  /** Picked on this visit, and uploaded by "Done". */
  const [photo, setPhoto] = useState<string>()
  const { isBusy, run } = useTask()
  const { leave, remove } = useEndGroup(navigation, groupId)
  if (notice) return notice

  const mayManage = group?.hasPermission('manage_group') ?? false
  const mayDelete = group?.hasPermission('delete_group')
  const done = async () => {
    if (!photo || (await run(async () => group?.updateGroup({ image: photo })))) navigation.goBack()
  }
  return (
    <Screen statusBarColor={color.homeHeader}>
      <Header
        style={{ backgroundColor: color.homeHeader }}
        headerTx="groupDetailsScreen.groupDetailsHeader"
        titleStylePreset="title"
        headerShadow
        leftTx="common.cancel"
        leftTextStyle={{ color: themePalette.black }}
        onLeftPress={navigation.goBack}
        rightTx={isBusy ? undefined : 'common.done'}
        rightTextStyle={{ color: themePalette.tolvaBlue }}
        rightComponent={<Loader size="small" />}
        onRightPress={() => void done()}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <GroupPicture photo={photo ?? group?.img_url} name={group?.name} disabled={!mayManage} onPicked={setPhoto} />
        <FormTextCell
          text={group?.name}
          disabled={!mayManage}
          rightIcon={mayManage ? undefined : 'lock'}
          onPress={() => group && renameGroup(navigation, group)}
        />
        <View style={styles.gap} />
        <FormTextCell
          {...forward}
          tx="groupDetailsScreen.members"
          onPress={() => goToGroupDetailsMemberListScreen(navigation, { groupId })}
        />
        <FormTextCell
          {...forward}
          tx="groupDetailsScreen.mutualGames"
          onPress={() => goToGroupDetailsMutualGamesScreen(navigation, { groupId })}
        />
        <View style={styles.gap} />
        {group?.stateOf('permissions') === 'done' ? (
          <FormTextCell
            tx={mayDelete ? 'groupDetailsScreen.deleteGroup' : 'groupDetailsScreen.leaveGroup'}
            textStyle={{ color: themePalette.red }}
            onPress={() => (mayDelete ? remove(group.name) : leave())}
          />
        ) : (
          // Until the permissions have loaded, everything looks locked.
          <ListState
            state={group?.stateOf('permissions') ?? 'pending'}
            onRetry={() => void group?.fetchDataForGroupScreen()}
          />
        )}
      </ScrollView>
    </Screen>
  )
})

const forward = {
  rightIcon: 'back',
  rightIconStyle: { width: 14, height: 14, tintColor: themePalette.grey, transform: [{ rotate: '180deg' }] },
} as const

const styles = StyleSheet.create({
  content: { paddingBottom: spacing[6] },
  gap: { height: spacing[5], backgroundColor: palette.passiveGrey },
})
