import type { ShareObject } from 'app/api/records/share-object'
import { DMIcon } from 'app/components/dm-icon'
import { PickerList, type PickerRowProps, usePicker } from 'app/components/picker'
import { SheetFooter } from 'app/components/sheet-footer'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Button } from 'app/design-system/components/atoms/button'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { GeneralInput } from 'app/design-system/components/molecules/inputs'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { Panel } from 'app/design-system/components/molecules/panel'
import { useStores } from 'app/models/root-store/root-store-context'
import { type WithInAppNotification, withInAppNotification } from 'app/services/in-app-notification'
import { moderateScale } from 'app/theme/scale'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Target, useSendShare } from './use-send-share'

const DM_ROW_AVATAR_SIZE = 50

/** Milliseconds before a blur changes the layout, so that a button being pressed doesn't move away. */
const BLUR_DELAY = 200

const nameOf = (target: Target) => (target.type === 'friend' ? target.data.username : target.data.title)

interface ShareByMessageProps {
  shareObject: ShareObject
  onTypingChanged: (isTyping: boolean) => void
}

/** Sends an object to conversations and friends, with an optional comment. */
export const ShareByMessage = withInAppNotification(
  observer(function ShareByMessage({
    shareObject,
    onTypingChanged,
    showInAppNotification,
  }: ShareByMessageProps & WithInAppNotification) {
    const { directMessageStore, friendsStore } = useStores()
    const picker = usePicker<Target>()
    const [caption, setCaption] = useState('')
    const { chosen, isChosen, toggle } = picker
    const forgetReached = useStableCallback((reached: Target[]) => reached.filter(isChosen).forEach(toggle))
    const { isSending, send } = useSendShare(shareObject, { showInAppNotification, onFailure: forgetReached })
    const typing = useTyping(onTypingChanged)

    return (
      <>
        <View style={styles.head}>
          <GeneralInput
            preset="grey"
            placeholderTx="shareSheet.searchFriends"
            leftIcon="discover"
            onChangeText={picker.setSearchText}
            returnKeyType="search"
            {...typing}
          />
          <Text tx="shareSheet.sendAsDirect" fontPreset="BODY_MEDIUM" />
        </View>
        <PickerList
          picker={picker}
          sections={[{ items: directMessageStore.dmContextsAndFriends.map((one) => ({ ...one, id: one.data.id })) }]}
          nameOf={nameOf}
          renderRow={(row) => <TargetRow {...row} />}
          nothingFoundTx="shareSheet.noMessages"
          empty={
            <ListState state={friendsStore.friendsState} onRetry={friendsStore.fetchFriendData}>
              <Text
                tx="shareSheet.noMessages"
                fontPreset="SMALL_BOOK"
                color="grey"
                textAlign="center"
                style={styles.empty}
              />
            </ListState>
          }
        />
        <SheetFooter style={styles.footer}>
          {caption || chosen.length ? (
            <GeneralInput
              placeholderTx="shareSheet.commentPlaceholder"
              value={caption}
              onChangeText={setCaption}
              {...typing}
            />
          ) : null}
          <Button
            tx={chosen.length < 2 ? 'common.send' : 'directMessageScreen.sendSeparately'}
            txOptions={{ count: chosen.length }}
            disabled={!chosen.length || isSending}
            loading={isSending}
            onPress={() => void send(caption, chosen)}
          />
        </SheetFooter>
      </>
    )
  }),
)

const TargetRow = observer(({ item, isChosen, onPress }: PickerRowProps<Target>) => (
  <Panel
    titleText={nameOf(item)}
    subTitleText={item.type === 'dm-context' ? item.data.subtext : undefined}
    leftComponent={
      item.type === 'dm-context' ? (
        <DMIcon dmContext={item.data} size={DM_ROW_AVATAR_SIZE} />
      ) : (
        <UserAvatar username={item.data.username} source={item.data.profilePicUrl} size={DM_ROW_AVATAR_SIZE} />
      )
    }
    rightComponent={
      <View style={!isChosen && styles.unchosen}>
        <Icon icon="check" size={18} color="tolvaBlue" />
      </View>
    }
    accessibilityRole="checkbox"
    aria-checked={isChosen}
    onPress={onPress}
  />
))

/** Listeners for fields that share one state. */
function useTyping(onChanged: (isTyping: boolean) => void) {
  const [timer] = useState<{ current?: ReturnType<typeof setTimeout> }>({})
  return {
    onFocus() {
      clearTimeout(timer.current)
      onChanged(true)
    },
    onBlur() {
      timer.current = setTimeout(() => onChanged(false), BLUR_DELAY)
    },
  }
}

const styles = StyleSheet.create({
  head: { gap: moderateScale(14), paddingHorizontal: moderateScale(16), paddingBottom: moderateScale(6) },
  empty: { padding: moderateScale(30) },
  footer: { flexDirection: 'column', alignItems: 'stretch' },
  unchosen: { opacity: 0 },
})
