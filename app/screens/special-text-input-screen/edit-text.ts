import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native'
import { goToSpecialTextInputScreen } from 'app/go-to'
import type { TxKey } from 'app/i18n/translate'
import type { RouteParams } from 'app/navigators/routes'

type Navigation = Pick<NavigationProp<ParamListBase>, 'getState' | 'dispatch'>
type Page = Omit<NonNullable<RouteParams['specialTextInputScreen']>, 'handleDone'>

interface Editing extends Page {
  /** The page closes once this is "ok". */
  save(text: string): Promise<{ kind: string }>
  /** Error messages by the result's kind. */
  failures?: Record<string, TxKey | undefined>
}

/** Opens a page that edits one text and saves it. */
export const editText = (navigation: Navigation, { save, failures = {}, ...page }: Editing) =>
  goToSpecialTextInputScreen(navigation, {
    ...page,
    async handleDone(text, setLoading, setErrorTx) {
      const closeEditor = closerOfTopPage(navigation)
      setLoading(true)
      const { kind } = await save(text)
      setLoading(false)
      if (kind === 'ok') closeEditor()
      else if (kind !== 'stale') setErrorTx(failures[kind] ?? 'errors.default')
    },
  })

/**
 * Returns a function that closes the page now on top, and no other: by then the user may have left it, or a link may
 * have opened another page above it.
 */
function closerOfTopPage(navigation: Navigation) {
  const { key: target, routes } = navigation.getState()
  const source = routes.at(-1)?.key
  return () => {
    const isOpen = navigation.getState().routes.some(({ key }) => key === source)
    if (isOpen) navigation.dispatch({ ...StackActions.pop(), source, target })
  }
}
