import { translate } from 'app/i18n/translate'
import { createContext, use } from 'react'

/** Shows a row's further actions, like a swipe does. Screen readers offer it on every button in the row. */
export const MoreAction = createContext<(() => void) | undefined>(undefined)

/** Props for a view on which screen readers offer the "more" action. */
export const offerMore = (more: () => void) => ({
  accessibilityActions: [{ name: 'more', label: translate('common.more') }],
  onAccessibilityAction: more,
})

/** The same for a row's content, which may have no button: screen readers treat it as one element. */
export function useMoreAction() {
  const more = use(MoreAction)
  return more && { accessible: true, ...offerMore(more) }
}
