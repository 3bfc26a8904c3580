import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { show } from 'app/navigators/go-to/steps'
import { useEffect } from 'react'

interface JoiningParams {
  signUp?: boolean
  isOnboarding?: boolean
}

/** Skips a step of joining that isn't built yet. Returns whether this page is one. */
export function useNextJoiningStep(
  navigation: NavigationProp<ParamListBase>,
  { signUp = false, isOnboarding = false }: JoiningParams = {},
) {
  const { navigationStore } = useStores()
  useEffect(() => {
    if (signUp) show(navigation, 'inviteFriendsScreen', { isOnboarding: true })
    else if (isOnboarding) navigationStore.setShowAuthFlow(false)
  }, [navigation, navigationStore, signUp, isOnboarding])
  return signUp || isOnboarding
}
