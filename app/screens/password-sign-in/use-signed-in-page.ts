import { useNavigation } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { when } from 'mobx'
import { useEffect } from 'react'

/** For pages before Home that need a user: without one, as after an expired session, they lead back to the first. */
export function useSignedInPage() {
  const { userStore } = useStores()
  const navigation = useNavigation()
  useEffect(
    () =>
      when(
        () => !userStore.isLoggedIn,
        () => navigation.navigate('welcomeScreen', undefined, { pop: true }),
      ),
    [userStore, navigation],
  )
}
