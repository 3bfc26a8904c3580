import { type NavigationProp, type ParamListBase, usePreventRemove } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { show } from 'app/navigators/go-to/steps'

interface JoiningParams {
  signUp?: boolean
  isOnboarding?: boolean
}

/** The last steps of joining lead on while they are being built. Nobody goes back from them into the joining. */
export function useNextJoiningStep(
  navigation: NavigationProp<ParamListBase>,
  { signUp, isOnboarding }: JoiningParams = {},
) {
  const { navigationStore } = useStores()
  usePreventRemove(Boolean(signUp || isOnboarding), () => {})
  if (signUp) return () => show(navigation, 'inviteFriendsScreen', { isOnboarding: true })
  if (isOnboarding) return () => navigationStore.setShowAuthFlow(false)
  return undefined
}
