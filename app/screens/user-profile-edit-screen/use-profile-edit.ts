import { useNavigation } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { showGeneralAlert } from 'app/utils/alerts'
import { useLeaveGuard } from 'app/utils/use-leave-guard'
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

const question = { titleTx: 'userProfile.sureCancel', messageTx: 'userProfile.sureCancelMessage' } as const

/** The names and the picture, which are saved together. Call it in an observer. */
export function useProfileEdit() {
  const { userStore } = useStores()
  const navigation = useNavigation()
  const known = {
    username: userStore.username ?? '',
    first_name: userStore.first_name ?? '',
    last_name: userStore.last_name ?? '',
  }
  /** By field, what the user has written: another device may change the others meanwhile. */
  const [written, setWritten] = useState<Partial<typeof known>>({})
  const [isSaving, setIsSaving] = useState(false)
  const picture = userStore.uploadProfilePictureUri
  const changedIn = (name: keyof typeof known) => (written[name] === known[name] ? undefined : written[name])
  const changes = [changedIn('username'), changedIn('first_name'), changedIn('last_name')] as const
  const isRenamed = changes.some((name) => name !== undefined)
  const isChanged = isRenamed || Boolean(picture)
  const allowLeaving = useLeaveGuard(isChanged, { isSaving, question })

  // A picture that wasn't saved goes with the page.
  useEffect(() => () => userStore.setUploadProfilePictureUri(null), [userStore])

  const send = async () => {
    const result = isRenamed ? await userStore.updateUserProfile(...changes) : { kind: 'ok' as const }
    return result.kind === 'ok' && picture ? userStore.uploadUserProfilePic() : result
  }
  const save = async () => {
    if (isSaving) return
    if (!isChanged) return navigation.goBack()
    Keyboard.dismiss()
    setIsSaving(true)
    const result = await send()
    setIsSaving(false)
    if (result.kind === 'ok') {
      allowLeaving()
      navigation.goBack()
    } else if (result.kind !== 'stale') {
      const messageText = 'message' in result ? result.message : undefined
      showGeneralAlert({ titleTx: 'userEditProfileScreen.errorUpdatingProfile', messageText })
    }
  }
  const field = (name: keyof typeof known) => ({
    value: written[name] ?? known[name],
    onChangeText: (text: string) => setWritten((others) => ({ ...others, [name]: text })),
    editable: !isSaving,
  })
  return { field, picture, isSaving, save }
}
