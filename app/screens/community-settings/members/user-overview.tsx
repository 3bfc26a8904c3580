import { Screen } from 'app/components/screen'
import { formatDate } from 'app/dates/dates'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { List } from 'app/design-system/components/atoms/list'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { goToProfileScreen } from 'app/go-to'
import { show } from 'app/go-to/steps'
import type { TxKey } from 'app/i18n/translate'
import type { CommunitySettingsUser } from 'app/models/community-settings-store/moderation-records'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { NotFoundScreen } from '../../not-found-screen'
import { SettingsRow } from '../settings-row'
import { useSettingsPage } from '../use-settings-page'
import { Penalties } from './penalties'

type Props = ScreenProps<'userOverview'>

/** What a community's staff can see about a user, with the penalties they can give. */
export const UserOverview = observer(function UserOverview({ navigation, route }: Props) {
  const { userId, communityId } = route.params
  const { communitySettingsStore: store } = useStores()
  // Another user may have been loaded before: the buttons must never act on a user who isn't shown.
  const getPerson = () => {
    const known = store.currentCommunityUser
    return known?.user_id === userId && store.communityId === communityId ? known : undefined
  }
  const person = getPerson()
  const { isGone, state, reload, isRefreshing, refresh } = useSettingsPage(
    () => store.fetchUserByCommunityId(userId, communityId),
    { isHeld: () => Boolean(getPerson()) },
  )
  if (isGone) return <NotFoundScreen />
  return (
    <Screen backgroundColor={palette.navBG}>
      <NavigationBar
        leftPreset="back_button"
        titleTx="useroverview.edit"
        titleTxOptions={{ name: person?.username ?? '' }}
      />
      {person ? (
        <List
          role="none"
          data={[person]}
          keyExtractor={({ user_id }) => user_id}
          refreshing={isRefreshing}
          onRefresh={refresh}
          renderItem={({ item }) => (
            <>
              <Identity person={item} />
              <SpacerRow />
              <Links person={item} communityId={communityId} navigation={navigation} />
              <SpacerRow />
              <Penalties
                person={item}
                communityId={communityId}
                onChanged={reload}
                onKicked={() => {
                  if (navigation.isFocused()) navigation.goBack()
                }}
              />
            </>
          )}
        />
      ) : (
        <ListState state={state} onRetry={reload} />
      )}
    </Screen>
  )
})

interface PersonProps {
  person: CommunitySettingsUser
}

const Identity = observer(({ person }: PersonProps) => {
  const { username, profilePicUrl, accountCreatedAt, joinedCommunityAt } = person
  const figures: [TxKey, string | number][] = [
    ['common.posts', person.communityPostCount],
    ['common.friends', person.friendsCountRange],
    ['common.violations', person.violationsCount],
  ]
  return (
    <View style={styles.identity}>
      <View style={styles.line}>
        <UserAvatar size={42} source={profilePicUrl} username={username} />
        <View style={styles.names}>
          <Text text={username} fontPreset="BODY_BOLD" numberOfLines={2} />
          <DateLine tx="useroverview.accountCreated" date={accountCreatedAt} />
          {joinedCommunityAt ? <DateLine tx="useroverview.joined" date={joinedCommunityAt} /> : null}
        </View>
      </View>
      <View style={styles.line}>
        {figures.map(([tx, figure]) => (
          <View key={tx} style={styles.figure}>
            <Text tx={tx} fontPreset="SMALL_BOOK" color="darkGrey" />
            <Text text={String(figure)} fontPreset="BODY_BOLD" />
          </View>
        ))}
      </View>
    </View>
  )
})

const DateLine = ({ tx, date }: { tx: TxKey; date: string }) => (
  <Text tx={tx} txOptions={{ date: formatDate(date, 'MMM D, YYYY') }} fontPreset="SMALL_BOOK" color="darkGrey" />
)

type LinksProps = PersonProps & Pick<Props, 'navigation'> & { communityId: string }

const Links = observer(({ person, communityId, navigation }: LinksProps) => {
  const { user_id: userId, communityRole, isMember, isBanned } = person
  const { communityStore } = useStores()
  const mayAssign = isMember && !isBanned && communityStore.checkCommunityPermissions(communityId, 'manage_community')
  return (
    <>
      <SettingsRow
        titleTx="useroverview.assignRole"
        titleColor={mayAssign ? 'black' : 'grey'}
        subTitleTx={communityRole ? 'useroverview.current' : undefined}
        subTitleTxOptions={{ role: communityRole }}
        rightIcon={mayAssign ? 'grayCarrot' : undefined}
        onPress={mayAssign ? () => show(navigation, 'assignRoleScreen', { userId }) : undefined}
      />
      <SettingsRow
        titleTx="useroverview.viewProfile"
        titleColor="tolvaBlue"
        rightIcon={undefined}
        onPress={() => goToProfileScreen(null, { userId })}
      />
      <SettingsRow
        titleTx="useroverview.viewLog"
        onPress={() => show(navigation, 'violationLogScreen', { userId, communityId })}
      />
    </>
  )
})

const styles = StyleSheet.create({
  identity: { gap: moderateScale(20), padding: moderateScale(20), backgroundColor: palette.white },
  line: { flexDirection: 'row', gap: moderateScale(14) },
  names: { flex: 1, gap: moderateScale(2) },
  figure: { flex: 1, alignItems: 'center', gap: moderateScale(4) },
})
