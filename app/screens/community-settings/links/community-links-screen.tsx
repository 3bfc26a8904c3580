import { firstFailure } from 'app/api/result'
import { FormField, FormScrollView, useForm } from 'app/components/form-cells'
import { Screen } from 'app/components/screen'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Loader } from 'app/design-system/components/atoms/loader'
import { Text } from 'app/design-system/components/atoms/text'
import { ListEnd, ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { NotFoundScreen } from '../../not-found-screen'
import { useSettingsPage } from '../use-settings-page'
import { EventBlock } from './event-block'
import { LinkBlock } from './link-block'
import { StreamersBlock } from './streamers-block'

/** Sets which buttons the top of the community's page shows, and where they lead. */
export const CommunityLinksScreen = observer(function CommunityLinksScreen({
  navigation,
}: ScreenProps<'communityActionButtonSettings'>) {
  const { communitySettingsStore: store } = useStores()
  const { community, communityId, isGone, state, reload } = useSettingsPage(async () => {
    const results = await Promise.all([
      store.fetchCommunity(),
      store.fetchCommunityActionButtonSettings(),
      store.fetchCommunityTwitchChannels(),
      store.fetchCommunityCurrentEvent(),
    ])
    return firstFailure(results)
  })
  const saved = { store_url: community?.store_url ?? '', website_url: community?.website_url ?? '' }
  const form = useForm({
    values: saved,
    /** An emptied link is removed. */
    save: ({ store_url, website_url }) =>
      store.updateCommunity({
        community_id: communityId,
        ...(store_url !== saved.store_url && { store_url: store_url.trim() }),
        ...(website_url !== saved.website_url && { website_url: website_url.trim() }),
      }),
  })

  // A streamer or an event that failed to load would look as if none were set.
  const isLoaded =
    community && store.communityActionButtonSettings && store.communityTwitchChannels && store.communityCurrentEvent
  if (isGone) return <NotFoundScreen />
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.navBG}>
      <NavigationBar
        backgroundColor="white"
        titleTx="actionButtons.title"
        leftComponent={
          <View style={styles.done}>
            <Icon icon="grayCarrotLeft" size={16} color="tolvaBlue" />
            <Text tx="common.done" fontPreset="BODY_BOOK" color="tolvaBlue" />
          </View>
        }
        onLeftPress={() => void (form.isChanged ? form.submitOrLeave() : form.leave())}
        rightComponent={form.isSaving ? <Loader size={20} /> : undefined}
      />
      {isLoaded ? (
        <FormScrollView isBusy={form.isSaving}>
          <FormField form={form} name="store_url">
            {(field, { ref }) => <LinkBlock {...field} button="store" inputRef={ref} />}
          </FormField>
          <FormField form={form} name="website_url">
            {(field, { ref }) => <LinkBlock {...field} button="website" inputRef={ref} />}
          </FormField>
          <StreamersBlock communityId={communityId} navigation={navigation} onChanged={reload} />
          <EventBlock communityId={communityId} navigation={navigation} onChanged={reload} />
        </FormScrollView>
      ) : (
        <ListState state={state} onRetry={reload} />
      )}
      {isLoaded && state === 'error' ? (
        // Outside the scroll view: below all blocks it would be out of sight.
        <View>
          <ListEnd state={state} onRetry={reload} />
        </View>
      ) : null}
    </Screen>
  )
})

const styles = StyleSheet.create({
  done: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
})
