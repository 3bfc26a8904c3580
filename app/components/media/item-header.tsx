import { NavigationContext } from '@react-navigation/native'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { goToCommunityScreen, goToProfileScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { Box } from 'app/platform/views/box'
import { type ColorKey, palette } from 'app/theme/design-system'
import { sharedStyle } from 'app/theme/shared-style'
import { use } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface Poster {
  /** Without it the community is the author. */
  user_id?: string
  community_id?: string
  name: string
  imgUrl: string
  verified?: boolean | number | null
}

export interface ItemHeaderProps {
  item?: { type?: string | null; poster?: Poster }
  /** In place of the poster's name. */
  title?: string | null
  /** The formatted time. */
  when?: string
  onButtonPress?: () => void
  /** Opens the poster's page by default. */
  onPressPoster?: () => void
  showItemHeaderButton?: boolean
  showTimestamp?: boolean
  headerBackgroundColor?: ColorKey
  posterTextColor?: ColorKey
  timestampTextColor?: ColorKey
  headerButtonColor?: ColorKey
  verifiedIconColor?: ColorKey
  headerStyle?: StyleProp<ViewStyle>
}

/** A post's author and time, and the button that opens its menu. */
export function ItemHeader({
  item,
  title,
  when,
  onButtonPress,
  onPressPoster,
  showItemHeaderButton = true,
  showTimestamp = true,
  headerBackgroundColor = 'white',
  posterTextColor = 'black',
  timestampTextColor = 'grey',
  headerButtonColor = 'grey',
  verifiedIconColor = 'tolvaBlue',
  headerStyle,
}: ItemHeaderProps) {
  const navigation = use(NavigationContext)
  const background = sharedStyle({ backgroundColor: palette[headerBackgroundColor] })
  if (item?.type === 'content-removed') return <Box style={[styles.strip, background]} />

  const poster = item?.poster
  const openPoster = () => {
    if (onPressPoster) onPressPoster()
    else if (poster?.user_id)
      goToProfileScreen(navigation, { userId: poster.user_id, username: poster.name, profilePicUrl: poster.imgUrl })
    else if (poster?.community_id) goToCommunityScreen(navigation, { communityId: poster.community_id })
  }
  const name = (
    <VerifiedText
      text={title ?? poster?.name}
      verified={Boolean(poster?.verified)}
      fontPreset="BODY_MEDIUM"
      numberOfLines={2}
      color={posterTextColor}
      verifiedIconColor={verifiedIconColor}
    />
  )
  return (
    <Box style={[styles.header, background, headerStyle]}>
      {poster || onPressPoster ? (
        <PressableOpacity onPress={openPoster} style={styles.poster}>
          {poster ? <UserAvatar source={poster.imgUrl} username={poster.name} size={28} /> : null}
          {name}
        </PressableOpacity>
      ) : (
        <Box style={styles.poster}>{name}</Box>
      )}
      {showTimestamp && when ? <Text text={when} fontPreset="SMALL_BOOK" color={timestampTextColor} /> : null}
      {showItemHeaderButton && onButtonPress ? (
        <IconButton
          icon="ellipsis"
          size={12}
          hitSlop={20}
          color={headerButtonColor}
          accessibilityLabel={`${translate('common.more')}: ${title ?? poster?.name ?? ''}`}
          onPress={onButtonPress}
        />
      ) : null}
    </Box>
  )
}

const styles = StyleSheet.create({
  strip: { height: 15 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  poster: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
})
