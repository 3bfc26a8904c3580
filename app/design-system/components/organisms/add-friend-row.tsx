import { useTask } from 'app/dialogs/use-task'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { announce } from 'app/platform/accessibility/announce'
import { returnFocus } from 'app/platform/accessibility/return-focus'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { UserAvatar } from '../atoms/avatar'
import { Button } from '../atoms/button'
import { Text } from '../atoms/text'
import { VerifiedText } from '../molecules/verified-text'

interface AddFriendRowProps {
  id: string
  username: string
  profilePicUrl?: string | null
  profilePicSize?: number
  verified?: boolean | number | null
  /** Where the request was sent from, for analytics. */
  source: string
  containerStyle?: StyleProp<ViewStyle>
}

/** A suggested friend with an "Add" button. Recycled list rows need the id as `key`. */
export const AddFriendRow = observer(function AddFriendRow({
  id,
  username,
  profilePicUrl,
  profilePicSize = 42,
  verified = false,
  source,
  containerStyle,
}: AddFriendRowProps) {
  const { friendsStore } = useStores()
  const isKnown = Boolean(friendsStore.alreadySentFriendRequest(id))
  const [isRequested, setIsRequested] = useState(isKnown)
  const { isBusy, run } = useTask()
  const row = useRef<View>(null)

  const add = async () => {
    if (!(await run(() => friendsStore.sendFriendRequests([id], { source })))) return
    setIsRequested(true)
    announce(`${translate('inviteFriends.requested')} ${username}`)
    returnFocus(row.current) // the button is gone
  }

  return (
    <View ref={row} tabIndex={-1} style={[styles.row, containerStyle]}>
      <UserAvatar source={profilePicUrl} username={username} size={profilePicSize} />
      <VerifiedText
        text={username}
        verified={Boolean(verified)}
        fontPreset="SUBBODY_BOOK"
        numberOfLines={2}
        containerStyle={styles.name}
      />
      {friendsStore.areFriends(id) ? (
        <State tx="common.friends" />
      ) : isRequested || isKnown ? (
        <State tx="inviteFriends.requested" />
      ) : (
        <Button
          preset="cta_small"
          theme="secondary"
          tx="common.add"
          accessibilityLabel={`${translate('common.add')} ${username}`}
          loading={isBusy}
          disabled={!friendsStore.knowsFriends}
          onPress={() => void add()}
        />
      )}
    </View>
  )
})

const State = ({ tx }: { tx: TxKey }) => (
  <Text tx={tx} fontPreset="SMALL_BOOK" color="darkGrey" textAlign="center" style={styles.state} />
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(8),
  },
  name: { flex: 1 },
  /** As wide as the button it replaces. */
  state: { minWidth: moderateScale(90) },
})
