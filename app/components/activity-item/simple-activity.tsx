import { NavigationContext } from '@react-navigation/native'
import { Loader } from 'app/design-system/components/atoms/loader'
import { goToProfileScreen } from 'app/go-to'
import { lazy } from 'app/lazy/lazy'
import type { UserActivity } from 'app/models/records/user-activity'
import { observer } from 'mobx-react-lite'
import { use } from 'react'

const Markdown = lazy(() => import('app/design-system/components/atoms/markdown'), 'Markdown', <Loader size={20} />)

/** A sentence with links to the people in it. */
export const SimpleActivity = observer(function SimpleActivity({ item }: { item: UserActivity }) {
  const navigation = use(NavigationContext)
  const openProfile = (link: string) => {
    const userId = link.split('/').pop()
    if (userId) goToProfileScreen(navigation, { userId })
  }
  return <Markdown text={item.json.markdownText ?? ''} onLinkPress={openProfile} />
})
