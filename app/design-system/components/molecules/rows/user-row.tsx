import type { TextOrTx } from 'app/i18n/translate'
import type { ColorKeyOrValue } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { FontPreset } from 'app/theme/typography'
import type { ReactNode } from 'react'
import { type PressableProps, StyleSheet, View } from 'react-native'
import { onlineStatusOf, UserAvatar } from '../../atoms/avatar'
import { Icon, type IconKey } from '../../atoms/icon'
import { PressableOpacity } from '../../atoms/pressable-opacity'
import { Text } from '../../atoms/text'
import { VerifiedText } from '../verified-text'

interface UserRowProps {
  /** Also the source of the avatar's initials. */
  title?: string | null
  titleFontPreset?: FontPreset
  verified?: boolean | null
  subTitle?: string | null
  subTitleTx?: TextOrTx['tx']
  subTitleTxOptions?: TextOrTx['txOptions']
  subtitleFontPreset?: FontPreset
  subTitleColor?: ColorKeyOrValue
  avatar?: string | null
  avatarSize?: number
  /** Absent when presence is unknown. */
  isOnline?: boolean | null
  /** Replaces the icon. */
  rightComponent?: ReactNode
  rightIcon?: IconKey
  rightIconColor?: ColorKeyOrValue
  rightIconSize?: number
  onPressButton?: () => void
  /** Accessibility props of a row that isn't a button, such as an option in a list. */
  option?: PressableProps
  isDisabled?: boolean
  /** Prefix for the test ids of its parts. */
  testID?: string
}

/** A person in a list. */
export const UserRow = ({
  title,
  titleFontPreset = 'CALLOUT_BOOK',
  verified,
  subTitle,
  subTitleTx,
  subTitleTxOptions,
  subtitleFontPreset = 'SUBBODY_BOOK',
  subTitleColor = 'lightGrey',
  avatar,
  avatarSize = 44,
  isOnline,
  rightComponent,
  rightIcon,
  rightIconColor = 'grey',
  rightIconSize = 14,
  onPressButton,
  option,
  isDisabled,
  testID,
}: UserRowProps) => (
  <PressableOpacity
    accessibilityRole={onPressButton && 'button'}
    disabled={isDisabled || !onPressButton}
    onPress={onPressButton}
    {...option}
    style={styles.row}
    testID={testID && `${testID}.PresssableOpacity`}
  >
    <View style={styles.person} testID={testID && `${testID}.PressableOpacity.FlexView`}>
      <UserAvatar
        source={avatar}
        username={title}
        size={avatarSize}
        onlineStatus={onlineStatusOf(isOnline)}
        containerStyle={styles.avatar}
      />
      <View style={styles.texts}>
        <View style={styles.name}>
          <VerifiedText text={title} verified={verified} fontPreset={titleFontPreset} numberOfLines={2} />
        </View>
        {subTitle || subTitleTx ? (
          <Text
            text={subTitle}
            tx={subTitleTx}
            txOptions={subTitleTxOptions}
            fontPreset={subtitleFontPreset}
            color={subTitleColor}
            numberOfLines={1}
          />
        ) : null}
      </View>
    </View>
    {rightComponent ?? (rightIcon ? <Icon icon={rightIcon} color={rightIconColor} size={rightIconSize} /> : null)}
  </PressableOpacity>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(8),
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(9),
  },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  avatar: { marginRight: moderateScale(10) },
  texts: { flex: 1 },
  name: { flexDirection: 'row' },
})
