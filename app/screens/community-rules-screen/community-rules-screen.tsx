import { firstFailure } from 'app/api/result'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { Button } from 'app/design-system/components/atoms/button'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { replaceByFirstPage } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { RulesList } from './rules-list'
import { useJoinCommunity } from './use-join-community'

/** The rules of a community: to read, or to accept on the way in. */
export const CommunityRulesScreen = observer(function CommunityRulesScreen({
  route,
  navigation,
}: ScreenProps<'communityRules'>) {
  const { params } = route
  const { code, communityId, communityInviteId, isForAccept = false } = params
  const { ageVerificationStore, communityStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  const { isJoining, join } = useJoinCommunity(params)
  const community = communityStore.communities.get(communityId)

  const { state, reload } = useLoad(async () => {
    const opened = await communityStore.getCommunity(communityId)
    if (!opened) return { kind: 'server' }
    const [rules, age] = await Promise.all([opened.fetchRules(), opened.fetchAgeVerificationStatus()])
    return firstFailure([rules, opened.min_age_requirement ? age : undefined])
  })
  // An age check decides whether the user may join.
  useEffect(() => reaction(() => ageVerificationStore.status, reload), [ageVerificationStore, reload])

  const hasEarlierStep = isForAccept && !code && !communityInviteId && Boolean(community?.entryAsked)
  useEffect(() => {
    if (hasEarlierStep) replaceByFirstPage(navigation, params)
  }, [hasEarlierStep, navigation, params])

  const isLoaded = state === 'done' || Boolean(community?.rules.length)
  const isOldEnough = !community?.min_age_requirement || community.min_age_status === 'verified'
  return (
    <Screen backgroundColor={palette.white} statusBarColor={palette.white}>
      <NavigationBar backgroundColor="white" leftPreset="back_button" titleText={community?.name} />
      <View style={styles.content}>
        {community && isLoaded ? <RulesList community={community} /> : <ListState state={state} onRetry={reload} />}
      </View>
      <View style={[styles.footer, { paddingBottom: bottom + styles.footer.paddingTop }]}>
        {isForAccept ? (
          <Button
            tx="communityRules.acceptAndJoin"
            disabled={!community || !isLoaded || !isOldEnough}
            loading={isJoining}
            onPress={() => void join()}
          />
        ) : (
          <Button tx="common.close" onPress={navigation.goBack} />
        )}
      </View>
    </Screen>
  )
})

const styles = StyleSheet.create({
  content: { flex: 1 },
  footer: { alignItems: 'center', paddingTop: moderateScale(12) },
})
