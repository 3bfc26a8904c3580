import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { IS_IOS } from 'app/platform/constants'

/** On iPhones, a swipe from the edge returns to the previous step; on the first step it closes the page. */
export function useStepSwipe(hasStepBefore: boolean, onBack: () => void) {
  const navigation = useNavigation()
  usePreventRemove(IS_IOS && hasStepBefore, ({ data: { action } }) => {
    // Only a swipe's action has a target: the stack that loses a page.
    if (action.type === 'POP' && action.target) onBack()
    else navigation.dispatch(action)
  })
}
