import { useNavigation } from '@react-navigation/native'
import { useLoad } from 'app/components/use-load'
import { useLeaveGuard } from 'app/dialogs/use-leave-guard'
import { useTask } from 'app/dialogs/use-task'
import type { UserBadgeModel } from 'app/models/records/user-badge'
import { useStores } from 'app/models/root-store/root-store-context'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { getSnapshot, type SnapshotOut } from 'mobx-state-tree'
import { useState } from 'react'
import { SEPARATOR, settle, step, toRows } from './badge-order'

type Badge = SnapshotOut<typeof UserBadgeModel>

const question = { titleTx: 'common.discardChanges', leaveTx: 'common.discard' } as const

/** The user's badges in the order being edited. Loading them again keeps unsaved changes. */
export function useBadgeOrder() {
  const { userStore } = useStores()
  const navigation = useNavigation()
  const [rows, setRows] = useState(() => toRows<Badge>([]))
  const [isChanged, setIsChanged] = useState(false)
  const { isBusy: isSaving, run } = useTask()
  const allowLeaving = useLeaveGuard(isChanged, { isSaving, question })

  /** Badges may have been moved while the request was pending. */
  const showLoaded = useStableCallback(() => {
    if (!isChanged) setRows(toRows(getSnapshot(userStore.userBadges)))
  })
  const { state, reload } = useLoad(
    async () => {
      const result = await userStore.getUserBadges()
      showLoaded()
      return result
    },
    { once: true },
  )

  const change = (changed: typeof rows) => {
    setRows(changed)
    setIsChanged(true)
  }
  const save = useStableCallback(async () => {
    const displayed = rows.slice(0, rows.indexOf(SEPARATOR)) as Badge[]
    if (!(await run(() => userStore.updateUserBadgesOrder(displayed.map(({ id }) => id))))) return
    allowLeaving()
    navigation.goBack()
  })
  return {
    rows,
    isChanged,
    isSaving,
    state,
    reload,
    save: () => void save(),
    drop: (dropped: typeof rows) => change(settle(dropped)),
    step: (badge: Badge, by: 1 | -1) => change(step(rows, badge, by)),
  }
}
