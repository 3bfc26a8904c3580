import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Image, type ImageSource } from 'app/design-system/components/atoms/image'
import { PressableOpacity, type PressableOpacityProps } from 'app/design-system/components/atoms/pressable-opacity'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { Box } from 'app/platform/views/box'
import { dimmedAsOne } from 'app/platform/views/dimmed-as-one'
import { iconToWords } from 'app/utils/text'
import type { ReactNode } from 'react'
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { checkMark } from '../game-select-icon/assets'
import { Button } from '../legacy/button'
import { Icon, type IconName } from '../legacy/icon'
import { Text } from '../legacy/text'
import { styles } from './object-list-item.styles'

interface ListObject {
  title?: string | null
  /** Fallback for a missing title. */
  name?: string | null
  subTitle?: string | null
  iconSource?: ImageSource | null
  verified?: boolean | null
  showStatus?: boolean
  isOnline?: boolean
}

export type ObjectListItemProps = Omit<PressableOpacityProps, 'children'> & {
  item: ListObject
  containerStyle?: StyleProp<ViewStyle>
  titleTextStyle?: StyleProp<TextStyle>
  subTitleTextStyle?: StyleProp<TextStyle>
  /** Replaces the avatar. */
  icon?: IconName
  iconSize?: number
  userSelected?: boolean
  /** Overlays the avatar. */
  subImage?: ReactNode
  /** Replaces the icon on the right. */
  rightElement?: ReactNode
  rightText?: string
  /** An arrow by default; none when empty. */
  rightIcon?: IconName | ''
  iconStyle?: StyleProp<ImageStyle>
  /** Makes the icon on the right a button. */
  itemActionPress?: () => void
  rightIconTestID?: string
}

/** The row of a person, game or badge: picture, title, subtitle, and something on the right. */
export function ObjectListItem({
  item,
  containerStyle,
  titleTextStyle,
  subTitleTextStyle,
  icon,
  iconSize = 50,
  userSelected,
  subImage,
  rightElement,
  rightText,
  rightIcon = 'back',
  iconStyle,
  itemActionPress,
  rightIconTestID,
  testID,
  ...pressable
}: ObjectListItemProps) {
  const title = item.title || item.name || ''
  const mark = rightIcon ? <Icon icon={rightIcon} style={[styles.icon, iconStyle]} /> : null
  const content = (
    <>
      {icon ? (
        <Icon icon={icon} size={iconSize} />
      ) : (
        <Box style={styles.picture}>
          <UserAvatar
            size={41}
            source={item.iconSource}
            username={item.name || title}
            onlineStatus={item.showStatus ? (item.isOnline ? 'online' : 'away') : undefined}
          />
          {userSelected ? <Image source={checkMark} style={styles.selected} /> : null}
          {subImage}
        </Box>
      )}
      <Box style={styles.texts}>
        <VerifiedText
          text={title}
          verified={item.verified}
          numberOfLines={2}
          containerStyle={styles.titleRow}
          textStyle={[styles.title, titleTextStyle]}
          testID={testID && `${testID}.TO.${title}`}
        />
        {item.subTitle ? <Text text={item.subTitle} style={[styles.subTitle, subTitleTextStyle]} /> : null}
      </Box>
      <Box style={styles.right}>
        {rightText ? <Text preset="secondary" text={rightText} size={9} /> : null}
        {rightElement ??
          (itemActionPress ? (
            <Button
              preset="basic"
              style={styles.action}
              testID={rightIconTestID}
              accessibilityLabel={iconToWords(rightIcon)}
              onPress={itemActionPress}
            >
              {mark}
            </Button>
          ) : (
            mark
          ))}
      </Box>
    </>
  )
  const row = { ...dimmedAsOne, testID: testID && `${testID}.TO`, style: [styles.row, containerStyle] }
  if (!pressable.onPress) return <Box {...row}>{content}</Box>
  return (
    <PressableOpacity {...row} {...pressable}>
      {content}
    </PressableOpacity>
  )
}
