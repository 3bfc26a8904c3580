import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Text } from 'app/design-system/components/atoms/text'
import { translate } from 'app/i18n/translate'
import type { CommentsScreen } from 'app/models/content-store/comments-screen'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

const FADE_MILLIS = 500

/** Shows above the input whom the user replies to, or that they edit a comment. The cross cancels either. */
export const DraftBar = observer(function DraftBar({
  model,
  onCancel,
}: {
  model: CommentsScreen
  onCancel: () => void
}) {
  const { replyingComment: answered, editingComment: edited } = model
  if (!answered && !edited) return null

  const cancel = () => {
    model.endDraft(model.comment)
    hideKeyboard()
    onCancel()
  }
  return (
    <Animated.View entering={FadeIn.duration(FADE_MILLIS)} exiting={FadeOut.duration(FADE_MILLIS)} style={styles.bar}>
      <Text
        text={
          answered
            ? `${translate('comments.replyingTo')}${answered.commentor.name}`
            : translate('comments.editingComment')
        }
        fontPreset="SUBBODY_BOOK"
        color="darkGrey"
        numberOfLines={1}
        style={styles.text}
      />
      <IconButton
        icon="x"
        size={14}
        color="darkGrey"
        hitSlop={12}
        accessibilityLabel={translate('common.cancel')}
        onPress={cancel}
      />
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  bar: {
    height: moderateScale(46),
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(16),
    backgroundColor: palette.passiveGrey,
  },
  text: { flex: 1 },
})
