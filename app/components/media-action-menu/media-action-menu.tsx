import { NavigationContext } from '@react-navigation/native'
import { CommunityTakeActionMenu } from 'app/components/community-take-action-menu'
import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import type { UserMedia } from 'app/models/records/user-media'
import { observer } from 'mobx-react-lite'
import { isAlive } from 'mobx-state-tree'
import { use, useEffect } from 'react'
import { type MediaActionsPlace, useMediaActions } from './use-media-actions'

interface MediaActionMenuProps extends MediaActionsPlace {
  /** The post whose menu is open. */
  item?: UserMedia | null
  /** Called whenever the menu closes: clear `item` here. */
  onClose: () => void
  /** After a moderator's action. */
  refreshFeed?: () => void
}

/** What the user can do with a post, as its author, a moderator, a tagged user, or a reader. */
export const MediaActionMenu = observer(function MediaActionMenu({
  item,
  onClose,
  refreshFeed,
  ...place
}: MediaActionMenuProps) {
  const sheet = useSheetRef()
  const penalties = useSheetRef()
  const navigation = use(NavigationContext)
  const post = item && isAlive(item) ? item : undefined
  const isOpen = Boolean(item)
  const menuItems = useMediaActions({
    ...place,
    post,
    navigation,
    close: () => sheet.current?.dismiss(),
    openPenalties: () => penalties.current?.present(),
  })

  useEffect(() => {
    if (!isOpen) return
    sheet.current?.present()
    return () => sheet.current?.dismiss()
  }, [isOpen])

  return (
    <>
      <ActionMenu sheetRef={sheet} menuItems={menuItems} snapPoints={['50%']} onDismiss={onClose} />
      {place.communityId ? (
        <CommunityTakeActionMenu
          sheetRef={penalties}
          media={post}
          communityId={place.communityId}
          onFinish={refreshFeed}
        />
      ) : null}
    </>
  )
})
