import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { IS_IOS } from 'app/platform/constants'

/** On iPhones the swipe from the edge goes back by a step while there is one to return to, and then closes the page. */
export function useStepSwipe(hasStepBefore: boolean, onBack: () => void) {
  const navigation = useNavigation()
  usePreventRemove(IS_IOS && hasStepBefore, ({ data: { action } }) => {
    // Only a swipe names the stack that loses a page.
    if (action.type === 'POP' && action.target) onBack()
    else navigation.dispatch(action)
  })
}
