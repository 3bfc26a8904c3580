import { ActionMenu } from 'app/components/action-menu'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { translate } from 'app/i18n/translate'
import type { CommunityScreen } from 'app/models/community-store/community-screen'
import { SCREEN_HEIGHT } from 'app/platform/constants'
import { spacing } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import type { CommunityAccess } from './get-access'
import { useMenuActions } from './use-menu-actions'

interface CommunityMenuProps {
  page: CommunityScreen
  access: CommunityAccess
  hideCommunityMenu: () => void
}

/** What one can do with the community, in a sheet. */
export const CommunityMenu = observer(function CommunityMenu(props: CommunityMenuProps) {
  const { mute, guidelines, invite, share, report, leave, join, request } = useMenuActions(props)
  const { isDeactivated, isFollower, isClosed } = props.access
  const chooseActions = () => {
    if (isDeactivated) return [report]
    if (isFollower) return [mute, guidelines, invite, share, report, leave]
    return [guidelines, share, report, isClosed ? request : join]
  }
  return (
    <BottomSheetScrollView nestedScrollEnabled style={styles.menu} contentContainerStyle={styles.actions}>
      <ActionMenu
        actions={chooseActions().map(({ titleTx, descriptionTx, ...action }) => ({
          ...action,
          id: titleTx,
          title: translate(titleTx),
          description: descriptionTx && translate(descriptionTx),
        }))}
      />
    </BottomSheetScrollView>
  )
})

const styles = StyleSheet.create({
  menu: { height: SCREEN_HEIGHT / 1.6 },
  actions: { padding: spacing[4], paddingBottom: spacing[7] },
})
