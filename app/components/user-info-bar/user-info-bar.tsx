import { translate } from 'app/i18n/translate'
import { Pressable } from 'app/platform/touch/pressable'
import { color } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Icon } from '../legacy/icon'
import { Text } from '../legacy/text'
import { BadgePicture } from './badge-picture'
import { styles, textColors } from './user-info-bar.styles'

interface InfoBarBadge {
  id: string | number
  img_url: string
}

interface UserInfoBarProps {
  userName?: string | null
  /** The person's own status text. */
  userStatus?: string | null
  isOnline?: boolean
  showOnlineStatus?: boolean
  /** "dark" means dark text, for a light background. */
  theme?: keyof typeof textColors
  verified?: boolean | null
  /** One row; the overflow is clipped. */
  badges?: readonly InfoBarBadge[]
  onBadgesPress?: () => void
  /** Shows placeholders while badge pictures load. */
  displayLoadingState?: boolean
  style?: StyleProp<ViewStyle>
}

export const UserInfoBar = observer(function UserInfoBar({
  userName,
  userStatus,
  isOnline = false,
  showOnlineStatus = false,
  theme = 'light',
  verified,
  badges,
  onBadgesPress,
  displayLoadingState = false,
  style,
}: UserInfoBarProps) {
  const textColor = textColors[theme]
  return (
    <View testID="UserInfoBar.View" style={style}>
      <View testID="UserInfoBar.View.userNameWrapper" style={styles.line}>
        <Text
          text={userName}
          size={16}
          weight="bold"
          color={textColor}
          numberOfLines={1}
          style={styles.name}
          testID="UserInfoBar.UserNameText"
        />
        {verified ? <Icon icon="verifiedProfile" size={14} /> : null}
      </View>
      {showOnlineStatus ? (
        <View testID="UserInfoBar.View.userInfoStatus" style={styles.line}>
          <Text
            tx={isOnline ? 'common.online' : 'common.offline'}
            size={13}
            color={isOnline ? color.statusOnline : color.errorMessage}
            testID="UserInfoBar.View.userInfoStatus.Text"
          />
          {userStatus ? (
            <Text
              text={userStatus}
              size={13}
              color={textColor}
              numberOfLines={1}
              style={styles.message}
              testID="UserInfoBar.View.userInfoStatus.OnlineStatusText"
            />
          ) : null}
        </View>
      ) : null}
      {badges?.length ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate('userProfile.badges')}
          onPress={onBadgesPress}
          style={styles.badges}
        >
          {badges.map(({ id, img_url }) => (
            <BadgePicture key={id} uri={img_url} showsPlaceholder={displayLoadingState} />
          ))}
        </Pressable>
      ) : badges ? (
        <View style={styles.badges} />
      ) : null}
    </View>
  )
})
