import { LONGEST } from 'app/api/records/limits'
import { FormBar, FormInput, FormScrollView, useForm } from 'app/components/form-cells'
import { Screen } from 'app/components/screen'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { LabelRow, SpacerRow } from 'app/design-system/components/molecules/rows'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { NotFoundScreen } from '../not-found-screen'
import { useSettingsPage } from './use-settings-page'

/** Only the name of a community; an empty one changes nothing. */
export const CommunityNameScreen = observer(function CommunityNameScreen(_: ScreenProps<'communityName'>) {
  const { communitySettingsStore: store } = useStores()
  const { community, communityId, isGone, state, reload } = useSettingsPage(store.fetchCommunity)
  const form = useForm({
    values: { name: community?.name ?? '' },
    async save(entered) {
      const name = entered.name.trim()
      return name ? store.updateCommunity({ community_id: communityId, name }) : { kind: 'ok' }
    },
  })

  if (isGone) return <NotFoundScreen />
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.navBG}>
      <FormBar form={form} leftPreset="back_button" titleTx="communityName.title" />
      {community ? (
        <FormScrollView isBusy={form.isSaving}>
          <SpacerRow />
          <FormInput
            form={form}
            name="name"
            maxLength={LONGEST.communityName}
            placeholderTx="communitySettings.namePlaceholder"
            accessibilityLabel={translate('communityName.title')}
          />
          <LabelRow tx="communityName.communityNameInfo" />
        </FormScrollView>
      ) : (
        <ListState state={state} onRetry={reload} />
      )}
    </Screen>
  )
})
