import { NavigationContext } from '@react-navigation/native'
import type { TaggedScreenItem } from 'app/components/media'
import { Avatar } from 'app/design-system/components/atoms/avatar'
import { Panel } from 'app/design-system/components/molecules/panel'
import { waitingForApprovalAlert } from 'app/dialogs/situation-alerts'
import { goToCommunityScreen, goToProfileScreen } from 'app/go-to'
import { palette } from 'app/theme/design-system'
import { use } from 'react'
import { StyleSheet } from 'react-native'

/** A tagged game, user or community. A community may not have approved the tag yet. */
export function TaggedRow({ item: { id, title, type, iconSource, approvalSate } }: { item: TaggedScreenItem }) {
  const navigation = use(NavigationContext)
  const isPending = type === 'community' && approvalSate === 'pending'
  const open = {
    game: undefined,
    event: undefined,
    user: () => goToProfileScreen(navigation, { userId: id, username: title, profilePicUrl: iconSource.uri }),
    community: isPending
      ? () => waitingForApprovalAlert(title)
      : () => goToCommunityScreen(navigation, { communityId: id }),
  }[type]
  return (
    <Panel
      leftComponent={<Avatar size={42} source={iconSource.uri} altString={title} />}
      titleText={title}
      onPress={open}
      rightIcon={isPending ? 'info' : open && 'grayCarrot'}
      rightIconSize={isPending ? 18 : 14}
      rightIconStyle={isPending && { tintColor: palette.cautionYellow }}
      containerStyle={isPending && styles.pending}
    />
  )
}

const styles = StyleSheet.create({ pending: { opacity: 0.5 } })
