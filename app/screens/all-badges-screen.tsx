import type { UserBadgeRecord } from 'app/api/records/people'
import { BadgesDetailSlider } from 'app/components/badges-detail-slider'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { List } from 'app/design-system/components/atoms/list'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { TextRow } from 'app/design-system/components/molecules/rows'
import { goToBadgeManagementScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NotFoundScreen } from './not-found-screen'

const newestFirst = (one: UserBadgeRecord, other: UserBadgeRecord) =>
  Date.parse(other.added_on) - Date.parse(one.added_on)

/** All of a user's badges, the newest first. */
export const AllBadgesScreen = observer(function AllBadgesScreen({
  navigation,
  route,
}: ScreenProps<'allBadgesScreen'>) {
  const { userStore } = useStores()
  const { userId } = route.params
  const [badges, setBadges] = useState<UserBadgeRecord[]>()
  const [opened, setOpened] = useState(-1)
  const { bottom } = useSafeAreaInsets()

  const { isGone, state, reload, isRefreshing, refresh } = useLoad(
    async () => {
      const result = await userStore.fetchBadgesOf(userId)
      if (result.kind === 'ok') setBadges(result.userBadges.sort(newestFirst))
      return result
    },
    { once: true },
  )
  if (isGone) return <NotFoundScreen />

  return (
    <Screen backgroundColor="white">
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        titleTx="userProfile.badges"
        {...(userId === userStore.id && {
          rightTx: 'common.manage',
          onRightPress: () => goToBadgeManagementScreen(navigation),
        })}
      />
      <List
        data={badges}
        keyExtractor={({ id }) => id}
        refreshing={isRefreshing}
        onRefresh={refresh}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}
        ListEmptyComponent={<ListState state={state} onRetry={reload} tx="discoverScreen.noBadges" />}
        renderItem={({ item, index }) => (
          <TextRow
            leftImgSource={{ uri: item.img_url }}
            leftImgSize={42}
            titleText={item.display_name}
            subTitleText={item.description}
            onPress={() => setOpened(index)}
          />
        )}
      />
      {badges && opened >= 0 ? (
        <BadgesDetailSlider
          badges={badges}
          firstItem={opened}
          showSeeAll={false}
          userId={userId}
          onLeftPress={() => setOpened(-1)}
        />
      ) : null}
    </Screen>
  )
})
