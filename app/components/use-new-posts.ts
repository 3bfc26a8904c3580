import { loadUntilAnswered } from 'app/models/helpers/retry'
import { useStores } from 'app/models/root-store/root-store-context'
import { upperFirst } from 'app/utils/text'
import { reaction } from 'mobx'
import { useEffect } from 'react'

type Flag = 'userProfileNeedsRefresh' | 'communityScreenNeedsRefresh' | 'groupScreenNeedsRefresh'
type Page = Parameters<typeof loadUntilAnswered>[0]

/** Calls `load` after the user has posted, on each open page of one kind, and again until the server responds. */
export function useNewPosts(flag: Flag, page: Page, load: () => Promise<{ kind: string } | undefined>) {
  const { navigationStore } = useStores()
  const setter = `set${upperFirst(flag) as Capitalize<Flag>}` as const
  useEffect(
    () =>
      reaction(
        () => navigationStore[flag],
        (isStale) => {
          if (!isStale) return
          queueMicrotask(() => navigationStore[setter](false)) // once every page has been notified
          void loadUntilAnswered(page, 'new posts', async () => (await load()) ?? { kind: 'ok' })
        },
        { fireImmediately: true },
      ),
    [navigationStore, flag, setter, page, load],
  )
}
