import type { Result } from 'app/api/result'
import { useForm } from 'app/components/form-cells'
import { showGeneralAlert } from 'app/dialogs/alerts'
import type { Stale } from 'app/models/helpers/call-api'
import { useStores } from 'app/models/root-store/root-store-context'

const question = { titleTx: 'userProfile.sureCancel', messageTx: 'userProfile.sureCancelMessage' } as const

/** The names and the picture, which are saved together. Call it in an observer. */
export function useProfileForm() {
  const { userStore } = useStores()
  const known = {
    username: userStore.username ?? '',
    first_name: userStore.first_name ?? '',
    last_name: userStore.last_name ?? '',
  }

  const send = async (names: typeof known, picture: string): Promise<Result | Stale> => {
    // Sends only changed names, since another device may have changed the others.
    const changeOf = (name: keyof typeof known) => (names[name] === known[name] ? undefined : names[name])
    const changes = [changeOf('username'), changeOf('first_name'), changeOf('last_name')] as const
    if (changes.some((name) => name !== undefined)) {
      const result = await userStore.updateUserProfile(...changes)
      if (result.kind !== 'ok') return result
    }
    if (!picture) return { kind: 'ok' }
    userStore.setUploadProfilePictureUri(picture)
    return userStore.uploadUserProfilePic()
  }
  return useForm({
    values: { ...known, picture: '' },
    question,
    async save({ picture, ...names }) {
      const result = await send(names, picture)
      if (result.kind === 'ok' || result.kind === 'stale') return result
      const messageText = 'message' in result ? result.message : undefined
      showGeneralAlert({ titleTx: 'userEditProfileScreen.errorUpdatingProfile', messageText })
      return { kind: 'stale' } // already reported
    },
  })
}
