import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { type TextOrTx, txOrTextToText } from 'app/i18n/translate'
import { themePalette } from 'app/theme'
import { View } from 'react-native'
import { Button } from '../legacy/button'
import { Text } from '../legacy/text'
import { styles } from './user-item.styles'

interface Person {
  username: string
  profilePicUrl?: string | null
}

interface UserItemProps<T extends Person> {
  item: T
  onPressButton: (item: T) => void
  buttonTx?: TextOrTx['tx']
  buttonTxOptions?: TextOrTx['txOptions']
  buttonText?: string
  isDisabled?: boolean
  isActive?: boolean
  secondaryText?: string
  /** Shows a dot before the row. */
  badge?: boolean
  showStatus?: boolean
  isOnline?: boolean
  verified?: boolean | null
}

/** A person with an action button. */
export const UserItem = <T extends Person>({
  item,
  onPressButton,
  buttonTx,
  buttonTxOptions,
  buttonText,
  isDisabled = false,
  isActive = false,
  secondaryText,
  badge,
  showStatus,
  isOnline,
  verified,
}: UserItemProps<T>) => (
  <View style={styles.row}>
    {badge ? <View style={styles.badge} /> : null}
    <UserAvatar
      size={41}
      source={item.profilePicUrl}
      username={item.username}
      onlineStatus={showStatus ? (isOnline ? 'online' : 'away') : undefined}
      containerStyle={styles.avatar}
    />
    <View style={styles.texts}>
      <VerifiedText text={item.username} verified={verified} fontPreset="SMALL_BOOK" containerStyle={styles.name} />
      {secondaryText ? <Text preset="text" text={secondaryText} numberOfLines={2} style={styles.secondary} /> : null}
    </View>
    <Button
      preset="transparent"
      tx={buttonTx}
      txOptions={buttonTxOptions}
      text={buttonText}
      disabled={isDisabled}
      aria-selected={isActive}
      testID={`item-${item.username}`}
      accessibilityLabel={`${txOrTextToText({ tx: buttonTx, txOptions: buttonTxOptions, text: buttonText })} ${item.username}`}
      onPress={() => onPressButton(item)}
      style={[styles.button, isActive && styles.active, isDisabled && styles.disabled]}
      textStyle={isActive && { color: themePalette.tolvaBlue }}
    />
  </View>
)
