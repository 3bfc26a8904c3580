import { useLoad } from 'app/components/use-load'
import { useStores } from 'app/models/root-store/root-store-context'
import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import { FailedScreen } from '../failed-screen'
import { NotFoundScreen } from '../not-found-screen'

interface Options {
  /** Set on the group's own page, which always requests the group. Pages opened from it reuse what has loaded. */
  isOwnPage?: boolean
}

/** The group to show, or a notice in its place: loading failed, the group was deleted, or the user was removed. */
export function useGroup(groupId: string, { isOwnPage = false }: Options = {}) {
  const { groupStore } = useStores()
  const group = groupStore.getGroup(groupId)
  const { isGone, state, reload } = useLoad(async () =>
    isOwnPage || !groupStore.groups.has(groupId) ? groupStore.getUserGroup(groupId) : undefined,
  )
  const [hasVanished, setHasVanished] = useState(false)

  useEffect(() => {
    const loadDetails = () => {
      const group = groupStore.getGroup(groupId)
      if (isOwnPage || !group?.info) void group?.fetchDataForGroupScreen()
    }
    loadDetails()
    return reaction(
      () => groupStore.groups.has(groupId),
      (isKnown) => {
        setHasVanished(!isKnown)
        if (isKnown) loadDetails()
        else void reload()
      },
    )
  }, [groupStore, groupId, isOwnPage, reload])

  if (group) return { group }
  if (isGone || hasVanished) return { notice: <NotFoundScreen /> }
  return { notice: state === 'error' ? <FailedScreen onRetry={reload} /> : undefined }
}
