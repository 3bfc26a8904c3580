import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { observer } from 'mobx-react-lite'
import { useProfileMenu } from './use-profile-menu'

export const UserProfileActionMenu = observer(function UserProfileActionMenu({ sheetRef }: { sheetRef: SheetRef }) {
  const menuItems = useProfileMenu(useParentScreenModel('UserProfile'), () => sheetRef.current?.dismiss())
  return <ActionMenu sheetRef={sheetRef} snapPoints={['50%']} menuItems={menuItems} />
})
