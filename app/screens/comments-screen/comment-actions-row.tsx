import { Icon, type IconProps } from 'app/components/legacy/icon'
import { formatEngagementStats } from 'app/components/media/format-engagement-stats'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { showFailure } from 'app/dialogs/show-failure'
import { type TxKey, translate } from 'app/i18n/translate'
import type { Comment } from 'app/models/records/comment'
import { color, themePalette } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useMayManageComment } from './use-comment-actions'

interface CommentActionsRowProps {
  item?: Comment
  onEdit: (comment: Comment) => void
  onRemove: (comment: Comment) => void
  onReport: (comment: Comment) => void
  closeRow: () => void
}

/** The buttons behind a comment, revealed by a swipe to the left or a long press. */
export const CommentActionsRow = observer(function CommentActionsRow({
  item,
  onEdit,
  onRemove,
  onReport,
  closeRow,
}: CommentActionsRowProps) {
  const mayManage = useMayManageComment()
  if (!item || item.archived) return null
  const isOwn = mayManage(item)
  const applause = item.engagementData.userApplauseCount
  const takeBack = async () => showFailure(await item.engagementData.deleteApplause())
  const thenClose = (act: () => unknown) => () => {
    act()
    closeRow()
  }
  return (
    <View style={styles.row}>
      {isOwn ? (
        <Action icon="pencil" tx="common.edit" background={color.dim} onPress={thenClose(() => onEdit(item))} />
      ) : null}
      {applause > 0 ? (
        <Action
          icon="removeHollow"
          tx="mediaActionMenu.removeApplause"
          background={themePalette.yellow2}
          count={applause}
          onPress={thenClose(() => void takeBack())}
        />
      ) : null}
      {isOwn ? (
        <Action icon="trashcan" tx="common.delete" background={themePalette.tomato} onPress={() => onRemove(item)} />
      ) : (
        <Action
          icon="report"
          tx="common.report"
          background={themePalette.tomato}
          onPress={thenClose(() => onReport(item))}
        />
      )}
    </View>
  )
})

interface ActionProps {
  icon: IconProps['icon']
  tx: TxKey
  background: string
  count?: number
  onPress: () => void
}

const Action = ({ icon, tx, background, count, onPress }: ActionProps) => (
  <PressableOpacity
    accessibilityLabel={translate(tx)}
    onPress={onPress}
    style={[styles.action, { backgroundColor: background }]}
  >
    <Icon icon={icon} size={20} color={palette.white} />
    {count ? <Text text={formatEngagementStats(count)} fontPreset="SMALL_BOLD" color="white" /> : null}
  </PressableOpacity>
)

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
