import { Screen } from 'app/components/screen'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow, SpacerRow, SwitchRow } from 'app/design-system/components/molecules/rows'
import { show } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { ScrollView } from 'react-native'
import { NotFoundScreen } from '../../not-found-screen'
import { SettingsRow } from '../settings-row'
import { useSettingsPage } from '../use-settings-page'
import { useVisibility } from './use-visibility'

/** The groups of members that the community's page features. */
export const SpotlightScreen = observer(function SpotlightScreen({ navigation }: ScreenProps<'spotlightScreen'>) {
  const { communitySettingsStore: store } = useStores()
  const { communityId, isGone, state, reload } = useSettingsPage(store.fetchCommunitySpotlightGroups)
  const { isAllVisible, isBusy, showAll } = useVisibility(communityId)
  const groups = store.communitySpotlightGroups

  if (isGone) return <NotFoundScreen />
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.navBG}>
      <NavigationBar backgroundColor="white" leftPreset="back_button" titleTx="spotlight.spotlight" />
      {groups ? (
        <ScrollView>
          <SpacerRow />
          <HeaderRow titleTx="spotlight.spotGroups" />
          {Object.entries(groups.spotlightGroups).map(([spotlightKey, { title, visible }]) => (
            <SettingsRow
              key={spotlightKey}
              titleText={title}
              rightText={translate(visible ? 'common.visible' : 'common.hidden')}
              onPress={() => show(navigation, 'communityFeaturedMembers', { spotlightKey })}
            />
          ))}
          <SwitchRow titleTx="spotlight.allMembers" value={isAllVisible} disabled={isBusy} onChange={showAll} />
        </ScrollView>
      ) : (
        <ListState state={state} onRetry={reload} />
      )}
    </Screen>
  )
})
