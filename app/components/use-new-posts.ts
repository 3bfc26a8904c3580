import { useStores } from 'app/models/root-store/root-store-context'
import { upperFirst } from 'app/utils/text'
import { useEvent } from 'app/utils/use-event'
import { reaction } from 'mobx'
import { useEffect } from 'react'

type Page = 'userProfile' | 'communityScreen' | 'groupScreen'

/** Loads what the user has just posted on all open pages of one kind. */
export function useNewPosts(page: Page, load: () => unknown) {
  const { navigationStore } = useStores()
  const show = useEvent(load)
  const setter = `set${upperFirst(page) as Capitalize<Page>}NeedsRefresh` as const
  useEffect(
    () =>
      reaction(
        () => navigationStore[`${page}NeedsRefresh`],
        (isStale) => {
          if (!isStale) return
          queueMicrotask(() => navigationStore[setter](false)) // once every page has heard of it
          show()
        },
        { fireImmediately: true },
      ),
    [navigationStore, page, setter, show],
  )
}
