import { GenericMedia } from 'app/components/media'
import { Icon, Loader, Text } from 'app/design-system'
import type { DMMessage } from 'app/models/direct-message-store/dm-message'
import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

interface Props {
  message: DMMessage
  onLongPress(): void
}

/** A post, event or match that was shared into the chat. */
export const DMSharedMedia = observer(function DMSharedMedia({ message, onLongPress }: Props) {
  const { sharedUserMedia: media, sharedUserMediaNoContent, errorLoadingSharedUserMedia, type } = message
  if (sharedUserMediaNoContent || errorLoadingSharedUserMedia) {
    const tx = `directMessageScreen.${sharedUserMediaNoContent ? 'contentRemoved' : 'errorLoadingContent'}` as const
    return (
      <View style={[styles.box, styles.notice]}>
        <View style={styles.frame}>
          <Text tx={tx} fontPreset="SMALL_BOOK" color="grey" textAlign="center" />
        </View>
      </View>
    )
  }
  if (!media) return <Loader size={20} containerStyle={styles.loader} />

  if (type !== 'shared-post') {
    return (
      <View style={styles.box}>
        <GenericMedia
          item={media}
          showHeader={false}
          showText={false}
          showEngagementBar={false}
          onLongPress={onLongPress}
        />
      </View>
    )
  }
  const isText = media.type === 'text'
  return (
    <View style={styles.box}>
      <GenericMedia
        item={media}
        onLongPress={onLongPress}
        showTimestamp={false}
        showItemHeaderButton={false}
        showEngagementBar={false}
        mediaBorderRadius={false}
        containerStyle={styles.dark}
        headerBackgroundColor="black"
        backgroundColor="black"
        posterTextColor="white"
        headerStyle={styles.text}
        verifiedIconColor="white"
        mediaTextColor="white"
        mediaTextEntityColor="white"
        textContainerStyle={[styles.text, isText && styles.textAlone]}
        footerComponent={
          isText ? null : (
            <View style={styles.footer}>
              <Text tx="comments.viewComments" fontPreset="TINY_BOOK" color="white" />
              <Icon icon="rightCarrot" size={12} color="white" />
            </View>
          )
        }
      />
    </View>
  )
})

const styles = StyleSheet.create({
  box: { width: '100%', borderRadius: moderateScale(10), overflow: 'hidden' },
  dark: { backgroundColor: palette.black },
  notice: { backgroundColor: palette.black, alignItems: 'center', paddingVertical: moderateScale(15) },
  frame: {
    width: '90%',
    borderWidth: 1,
    borderColor: palette.white,
    borderRadius: 5,
    paddingVertical: moderateScale(5),
  },
  loader: { paddingVertical: moderateScale(10) },
  text: { paddingHorizontal: moderateScale(12) },
  textAlone: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: makeAlpha(palette.passiveGrey, 0.5),
    paddingTop: moderateScale(8),
  },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: moderateScale(6),
    paddingVertical: moderateScale(12),
    paddingRight: moderateScale(15),
  },
})
