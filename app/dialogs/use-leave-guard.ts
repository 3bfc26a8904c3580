import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native'
import type { TxKey } from 'app/i18n/translate'
import { useHoldOpen } from 'app/platform/lifecycle/use-hold-open'
import { useCallback, useRef } from 'react'
import { showGeneralAlert } from './alerts'

export interface LeaveQuestion {
  titleTx: TxKey
  messageTx?: TxKey
  leaveTx?: TxKey
}

const aboutChanges: LeaveQuestion = { titleTx: 'alerts.leaveThisPage', messageTx: 'alerts.unsavedChangesLost' }

/** Shows the unsaved-changes question. */
export const askToLeave = (
  onLeave: () => void,
  onStay?: () => void,
  { leaveTx = 'common.leave', ...texts }: LeaveQuestion = aboutChanges,
) =>
  showGeneralAlert({
    ...texts,
    buttons: [
      { tx: leaveTx, style: 'destructive', onPress: onLeave },
      { tx: 'common.cancel', style: 'cancel', onPress: onStay },
    ],
  })

interface GuardOptions {
  /** Blocks leaving until the server has responded. Closing the page afterwards is up to the caller. */
  isSaving?: boolean
  /** The changes survive a restart of the app, and are lost only by leaving the page. */
  isKept?: boolean
  question?: LeaveQuestion
}

/**
 * Asks before a page with unsaved changes closes: by its bar, the device's or the browser's back button, a swipe or a
 * link. Unless the changes are kept, browsers also ask before they close the tab, and updates wait.
 *
 * Returns a function that allows closing without the question, as after a save; it takes effect immediately.
 */
export function useLeaveGuard(isChanged: boolean, { isSaving = false, isKept, question }: GuardOptions = {}) {
  const navigation = useNavigation()
  const { key } = useRoute()
  const isAllowed = useRef(false)
  const isAsking = useRef(false)
  useHoldOpen((isChanged && !isKept) || isSaving)

  usePreventRemove(isChanged || isSaving, ({ data: { action } }) => {
    if (isAllowed.current) return navigation.dispatch(action)
    if (isSaving || isAsking.current) return
    isAsking.current = true
    const answer = (leaves: boolean) => () => {
      isAsking.current = false
      // The page may be closed by now: the action would close the one below.
      const isOpen = navigation.getState()?.routes.some((route) => route.key === key)
      if (leaves && isOpen) navigation.dispatch(action)
    }
    askToLeave(answer(true), answer(false), question)
  })

  return useCallback((isFree = true) => {
    isAllowed.current = isFree
  }, [])
}
