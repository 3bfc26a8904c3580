import type { MediaType } from 'app/api/records/posts'
import { getTimeFromNowText } from 'app/dates/dates'
import { TextWithEntities } from 'app/design-system/components/atoms/text-with-entities'
import { useStores } from 'app/models/root-store/root-store-context'
import { Pressable } from 'app/platform/touch/pressable'
import { Box } from 'app/platform/views/box'
import { palette } from 'app/theme/design-system'
import { sharedStyle } from 'app/theme/shared-style'
import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import type { GenericMediaProps, MediaBodyProps } from './generic-media.types'
import { ItemHeader } from './item-header'
import { MediaEngagementBar } from './media-engagement-bar'
import { MediaEventShare } from './media-event-share'
import { MediaImage } from './media-image'
import { MediaMatchDetailsShare } from './media-match-details-share'
import { MediaPermissionDenied, MediaUnsupported } from './media-notices'
import { MediaVideo } from './media-video'
import { useOpenComments } from './use-open-comments'

const bodies: Partial<Record<string, ComponentType<MediaBodyProps> | null>> = {
  text: null,
  image: MediaImage,
  video: MediaVideo,
  'twitch-clip': MediaVideo,
  youtube: MediaVideo,
  'event-share': MediaEventShare,
  'match-details': MediaMatchDetailsShare,
  'permission-denied': MediaPermissionDenied,
} satisfies Record<MediaType, ComponentType<MediaBodyProps> | null>

/** A post of any kind, wherever posts appear. */
export const GenericMedia = observer(function GenericMedia({
  item,
  handleItemHeaderButtonPress,
  doublePressToApplaud = true,
  containerStyle,
  markViewed,
  disableTouches = false,
  showApplause = true,
  disableApplause = false,
  showComments = true,
  disableComments = false,
  showEngagementBar = true,
  showHeader = true,
  showText = true,
  textContainerStyle,
  mediaTextColor = 'black',
  mediaTextEntityColor = 'tolvaBlue',
  backgroundColor = 'white',
  mediaBorderRadius = true,
  onLongPress,
  headerBackgroundColor = 'white',
  footerComponent,
  ...header
}: GenericMediaProps) {
  const { contentStore } = useStores()
  const openCommentsOf = useOpenComments()
  const { id, objectType, type, text, text_entities, created_at, author } = item
  const Body = type && type in bodies ? bodies[type] : MediaUnsupported

  const openComments = () => {
    if (disableComments || type === 'permission-denied') return
    openCommentsOf(objectType, id)
  }
  const applaud = () => {
    if (doublePressToApplaud && !disableApplause && !disableTouches) contentStore.setApplaudMediaId(id)
  }

  return (
    // Everything pressable inside has its own button, so screen readers needn't treat the post as another one.
    <Pressable
      accessible={false}
      role="article"
      focusable={false}
      onPress={openComments}
      onLongPress={onLongPress}
      style={containerStyle}
    >
      {showHeader ? (
        <ItemHeader
          {...header}
          item={{ type, poster: author }}
          when={created_at ? getTimeFromNowText(created_at) : undefined}
          onButtonPress={() => handleItemHeaderButtonPress?.(item)}
          headerBackgroundColor={headerBackgroundColor}
        />
      ) : null}
      {text && showText ? (
        <Box style={[styles.text, sharedStyle({ backgroundColor: palette[backgroundColor] }), textContainerStyle]}>
          <TextWithEntities
            textWithEntities={contentStore.makeTextWithEntities({
              text,
              entities: text_entities ?? [],
            })}
            fontPreset="SUBBODY_BOOK"
            color={mediaTextColor}
            entityColor={mediaTextEntityColor}
          />
        </Box>
      ) : null}
      {Body ? (
        <Body
          item={item}
          onDoublePress={applaud}
          {...{ onLongPress, markViewed, disableTouches, disableApplause, disableComments }}
          {...{ mediaBorderRadius, headerBackgroundColor }}
        />
      ) : null}
      {showEngagementBar ? (
        <MediaEngagementBar media={item} {...{ showApplause, disableApplause, showComments, disableComments }} />
      ) : null}
      {footerComponent}
    </Pressable>
  )
})

const styles = StyleSheet.create({ text: { paddingBottom: 10 } })
