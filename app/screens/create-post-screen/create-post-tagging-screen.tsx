import { ObjectListScreen } from 'app/design-system/components/organisms/object-list-screen'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import type { RootStore } from 'app/models/root-store/root-store'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import type { LoadState } from 'app/utils/load-state'
import { includesText } from 'app/utils/text'
import { toggleChoice } from 'app/utils/toggle-choice'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import type { TagKind } from './tag-rows'
import { tellPost } from './tell-post'

/** Picks what a post is tagged with. Going back keeps the choice, too. */
export const CreatePostTaggingScreen = observer(function CreatePostTaggingScreen({
  navigation,
  route,
}: ScreenProps<'createPostTaggingScreen'>) {
  const stores = useStores()
  const { tag = 'people', current = [], multiple = true, groupId, rejectedCommunityTagIds = [] } = route.params ?? {}
  const [selected, setSelected] = useState(current)
  const [searchText, setSearchText] = useState('')
  const { all, state, load } = getChoice(tag, stores, groupId)
  const group = stores.groupStore.getGroup(groupId ?? '')
  const loadUnknown = useStableCallback(() => state || load())
  useEffect(() => void loadUnknown(), [group, loadUnknown]) // members are missing if the group's page was never opened

  const items = all.filter(
    ({ id, titleText }) =>
      includesText(titleText, searchText) && !(tag === 'communities' && rejectedCommunityTagIds.includes(id)),
  )
  const isChanged = selected.length !== current.length || selected.some((id) => !current.includes(id))
  const choose = (id: string) => {
    const chosen = toggleChoice(selected, id, !multiple)
    setSelected(chosen)
    tellPost(navigation, { [tag]: chosen })
  }

  return (
    <ObjectListScreen
      data={items}
      selected={selected}
      listType={tag === 'games' ? 'single-select' : 'multi-select'}
      onPressItem={({ id }) => choose(id)}
      onSearch={setSearchText}
      headerTx={`createPostScreen.${tag}TagTitle`}
      headerLeftPreset="back_button"
      onPressHeaderLeft={navigation.goBack}
      headerRightTx="common.done"
      headerRightDisabled={!isChanged}
      headerRightTextStyle={{ color: isChanged ? palette.tolvaBlue : palette.lightGrey }}
      onPressHeaderRight={navigation.goBack}
      state={all.length ? 'done' : (state ?? 'pending')}
      onRetry={load}
      emptyListTx={all.length ? 'createPostScreen.emptyTagList' : 'common.listIsEmpty'}
      initialNumToRender={15}
    />
  )
})

const toItem = (id: string, name?: string | null, picture?: string | null) => ({
  id,
  titleText: name ?? '',
  imageSource: picture,
})

interface Choice {
  all: ReturnType<typeof toItem>[]
  state: LoadState
  load: () => void
}

function getChoice(tag: TagKind, stores: RootStore, groupId?: string): Choice {
  const { communityStore, eventStore, friendsStore, gameStore, groupStore, userStore } = stores
  const userId = userStore.id ?? ''
  switch (tag) {
    case 'people': {
      const group = groupStore.getGroup(groupId ?? '')
      const people = groupId
        ? (group?.members ?? []).map(({ user_id, ...member }) => ({ ...member, id: user_id }))
        : [...friendsStore.friends.values()]
      return {
        all: sortFriends(people, stores).map((person) => toItem(person.id, person.username, person.profilePicUrl)),
        state: groupId ? group?.stateOf('members') : friendsStore.friendsState,
        load: () => (groupId ? void group?.getGroupMembers() : friendsStore.fetchFriendData()),
      }
    }
    case 'games':
      return {
        all: gameStore.games.map(({ id, name, img_src }) => toItem(id, name, img_src)),
        state: gameStore.getGamesState,
        load: () => void gameStore.getGames(),
      }
    case 'communities':
      return {
        all: communityStore
          .communitiesWithPermission('post_to_community')
          .map(({ id, name, img_url }) => toItem(id, name, img_url)),
        state: communityStore.communitiesState,
        load: () => void communityStore.fetchUserCommunities(),
      }
    case 'events':
      return {
        all: eventStore.userCurrentEvents.flatMap((event) =>
          event ? toItem(event.id, event.name, event.img_url) : [],
        ),
        state: eventStore.currentEventsState,
        load: () => void eventStore.fetchUserCurrentEvents(userId),
      }
  }
}
