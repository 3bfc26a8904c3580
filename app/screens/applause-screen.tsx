import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { UserSocialIconButton } from 'app/design-system/components/atoms/icon-button/user-social-icon-button'
import { List } from 'app/design-system/components/atoms/list'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { UserRow } from 'app/design-system/components/molecules/rows/user-row'
import { goToProfileScreen } from 'app/go-to'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { moderateScale } from 'app/theme/scale'
import { formatNumber } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NotFoundScreen } from './not-found-screen'

const SOURCE = 'applause-screen'

/** Who applauded a post, a comment or an event, and how often. */
export const ApplauseScreen = observer(function ApplauseScreen({
  route: { params },
  navigation,
}: ScreenProps<'applauseScreen'>) {
  const { navigationStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  const model = useScreenModel('Applause', params.object_type, params.object_id)
  const { applauseScreenNeedsRefresh } = navigationStore
  const { totalApplause, users } = model.applause

  const { isGone, state, reload, isRefreshing, refresh } = useLoad(model.fetchApplause, { once: true })
  useEffect(() => {
    if (!applauseScreenNeedsRefresh) return
    if (state === 'done') void model.fetchApplause()
    navigationStore.setApplauseScreenNeedsRefresh(false)
  }, [applauseScreenNeedsRefresh, state, model, navigationStore])
  if (isGone) return <NotFoundScreen />

  return (
    <Screen backgroundColor="white">
      <NavigationBar titleTx="applauseScreen.applauseScreenTitle" leftPreset="back_button" backgroundColor="white" />
      <List
        data={model.sortedUserApplauseArray}
        keyExtractor={({ id }) => id ?? ''}
        refreshing={isRefreshing}
        onRefresh={refresh}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}
        ListHeaderComponent={
          state === 'done' || users.length ? (
            <Text
              tx="applauseScreen.applauseCountHeader"
              txOptions={{ totalApplause: formatNumber(totalApplause), userCount: formatNumber(users.length) }}
              fontPreset="SMALL_BOOK"
              color="darkGrey"
              style={styles.header}
            />
          ) : null
        }
        ListEmptyComponent={state === 'done' ? null : <ListState state={state} onRetry={reload} />}
        renderItem={({ item }) => (
          <UserRow
            avatar={item.profilePicUrl}
            title={item.username}
            verified={Boolean(item.verified)}
            subTitleTx="applauseScreen.applauseCount"
            subTitleTxOptions={{ applauseCount: item.count ?? 0 }}
            subTitleColor="darkGrey"
            rightComponent={
              <UserSocialIconButton user={item} friendRequestSentSource={SOURCE} followUserSource={SOURCE} />
            }
            onPressButton={() =>
              goToProfileScreen(navigation, {
                userId: item.id ?? '',
                username: item.username,
                profilePicUrl: item.profilePicUrl,
              })
            }
          />
        )}
      />
    </Screen>
  )
})

const styles = StyleSheet.create({
  header: { paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(12) },
})
