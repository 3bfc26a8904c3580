import { LONGEST } from 'app/api/records/limits'
import { FormBar, FormInput, FormScrollView, useForm } from 'app/components/form-cells'
import { Screen } from 'app/components/screen'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { HeaderRow, LabelRow, SpacerRow } from 'app/design-system/components/molecules/rows'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { NotFoundScreen } from '../not-found-screen'
import { useSettingsPage } from './use-settings-page'

/** The name and bio of a community. */
export const CommunityGeneralSettings = observer(function CommunityGeneralSettings(
  _: ScreenProps<'communityGeneralSettings'>,
) {
  const { communitySettingsStore: store } = useStores()
  const { community, communityId, isGone, state, reload } = useSettingsPage(store.fetchCommunity)
  const saved = { name: community?.name ?? '', bio: community?.bio ?? '' }
  const form = useForm({
    values: saved,
    async save(entered) {
      const [name, bio] = [entered.name.trim(), entered.bio.trim()]
      if (!name || !bio) return { kind: 'incomplete' }
      return store.updateCommunity({
        community_id: communityId,
        ...(name !== saved.name && { name }),
        ...(bio !== saved.bio && { bio }),
      })
    },
    failures: { incomplete: 'communityName.incorrect' },
    question: {
      titleTx: 'communityName.unsavedChanges',
      messageTx: 'communityName.updatesLost',
      leaveTx: 'common.discard',
    },
  })

  if (isGone) return <NotFoundScreen />
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.navBG}>
      <FormBar form={form} leftPreset="back_button" titleTx="communitySettings.general" />
      {community ? (
        <FormScrollView isBusy={form.isSaving}>
          <SpacerRow />
          <HeaderRow titleTx="communityName.title" />
          <FormInput
            form={form}
            name="name"
            maxLength={LONGEST.communityName}
            placeholderTx="communityName.namePlaceholder"
            accessibilityLabel={translate('communityName.title')}
            rightIcon={form.watch('name') ? 'xButton' : undefined}
            rightIconTouchStart={() => form.setValue('name', '', { shouldDirty: true })}
          />
          <LabelRow tx="communityName.nameMax" />
          <HeaderRow titleTx="communityName.bio" />
          <FormInput
            form={form}
            name="bio"
            multiline
            maxLength={LONGEST.communityBio}
            placeholderTx="communityName.bioPlaceholder"
            accessibilityLabel={translate('communityName.bio')}
          />
          <LabelRow tx="communitySettings.bioMaxCharacters" />
        </FormScrollView>
      ) : (
        <ListState state={state} onRetry={reload} />
      )}
    </Screen>
  )
})
