import { goToCreateGroupScreen, goToGroupScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { PlacesSection } from './places-section'
import type { SearchedSectionProps } from './side-bar-section'

export const GroupsSection = observer(function GroupsSection({ text, navigation }: SearchedSectionProps) {
  const { groupsArr, groupsState, getUserGroups } = useStores().groupStore
  const create = () => goToCreateGroupScreen(navigation)
  return (
    <PlacesSection
      tx="common.groups"
      addTx="socialSideBar.groupsEmptyButton"
      onAdd={create}
      places={groupsArr}
      text={text}
      state={groupsState}
      onRetry={() => void getUserGroups()}
      onOpen={(groupId) => goToGroupScreen(navigation, { groupId })}
      empty={{ section: 'GROUPS', buttonOnPress: create }}
    />
  )
})
