import { translate } from 'app/i18n/translate'
import { createContext, use } from 'react'

/** Shows what else can be done with a row, as a swipe does: screen readers offer it on each button in the row. */
export const MoreAction = createContext<(() => void) | undefined>(undefined)

/** Props of a view on which screen readers offer it. */
export const offerMore = (more: () => void) => ({
  accessibilityActions: [{ name: 'more', label: translate('common.more') }],
  onAccessibilityAction: more,
})

/** The same for the content of a row that may have no button: it is read as one. */
export function useMoreAction() {
  const more = use(MoreAction)
  return more && { accessible: true, ...offerMore(more) }
}
