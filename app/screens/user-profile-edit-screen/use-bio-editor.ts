import { LONGEST } from 'app/api/records/limits'
import { useLoad } from 'app/components/use-load'
import { useTask } from 'app/dialogs/use-task'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { editText } from '../special-text-input-screen/edit-text'

/** Edits the bio on a separate page, which saves it. Updates the profile page below too, if there is one. */
export function useBioEditor({ navigation, route }: ScreenProps<'userProfileEditScreen'>) {
  const { navigationStore, userStore } = useStores()
  const own = useScreenModel('UserProfile', userStore.id ?? '')
  const profile = navigationStore.getUserProfileScreenFromKey(route.params?.userProfileScreenKey ?? '') ?? own

  const { reload } = useLoad(profile.getUserProfile, { once: true })
  const { run } = useTask()

  const editBio = async () => {
    // Saving before the profile has loaded would overwrite it.
    if (!profile.userProfile) await run(reload)
    if (!profile.userProfile || !navigation.isFocused()) return
    editText(navigation, {
      headerTx: 'userProfilePersonalData.bioTitle',
      initialValue: profile.userProfile?.about_text,
      placeholderTx: 'userEditProfileScreen.bio',
      autoCorrect: true,
      multiline: true,
      maxLength: LONGEST.bio,
      canBeEmpty: true,
      save: (about_text) =>
        profile.updateUserProfileAdditional({ about_text, store_url: profile.userProfile?.store_url ?? '' }),
    })
  }
  return { bio: profile.userProfile?.about_text, editBio }
}
