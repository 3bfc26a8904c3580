import { Text, TextButton } from 'app/design-system'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { getRefusalTx } from 'app/dialogs/show-failure'
import { type TxKey, translate } from 'app/i18n/translate'
import type { ListedMessage } from 'app/models/direct-message-store/dm-message'
import { isLost, type OutgoingMessage } from 'app/models/direct-message-store/outgoing-message'
import { useStores } from 'app/models/root-store/root-store-context'
import { dimmedAsOne } from 'app/platform/views/dimmed-as-one'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { MessageRow } from './message-row'

interface Props {
  message: OutgoingMessage
  older?: ListedMessage
  newer?: ListedMessage
  /** Called after a press that removed its own button, to move the focus. */
  onHandled(): void
}

/** A message that the live database doesn't show yet, as high as the one that will replace it, with its state below. */
export const OutgoingRow = observer(function OutgoingRow({ message, older, newer, onHandled }: Props) {
  const row = <MessageRow {...{ message, older, newer }} isOwn isLastSeen={false} isTapped={false} />
  return <View>{message.state === 'sent' ? row : <Unsent {...{ message, onHandled }}>{row}</Unsent>}</View>
})

interface UnsentProps extends Pick<Props, 'message' | 'onHandled'> {
  children: React.ReactNode
}

const Unsent = observer(function Unsent({ message, onHandled, children }: UnsentProps) {
  const { directMessageStore } = useStores()
  const { _id, media, place, progress, text } = message
  const context = directMessageStore.getContext(place)
  const isRequest = context?.isPendingUserAccept
  const failure = isRequest ? undefined : message.failure
  const isHeldUp = !failure && directMessageStore.isHeldUp(_id)
  const waitsTx = isRequest ? 'directMessageScreen.waitsForAccept' : isHeldUp && 'directMessageScreen.waiting'
  const state = translate(waitsTx || `directMessageScreen.${failure ? 'notSent' : 'sending'}`)

  const lostTx: TxKey | false = isLost(message) && 'directMessageScreen.mediaLost'
  const endedTx: TxKey | false = !!context?.hasEnded && 'directMessageScreen.ended'
  const refusalTx = failure && getRefusalTx(failure)
  /** There is room for one picture in the field. */
  const hasRoom = !media || !directMessageStore.drafts.get(place)?.media
  const after = (act: (message: OutgoingMessage) => void) => () => {
    act(message)
    onHandled()
  }
  return (
    <>
      {text || !lostTx ? (
        <View
          role="group"
          accessible
          accessibilityLabel={`${state}: ${text || translate('directMessageScreen.picture')}`}
          {...dimmedAsOne}
          style={styles.dimmed}
        >
          {children}
        </View>
      ) : null}
      {failure || waitsTx || media ? (
        <View style={styles.below}>
          {failure ? (
            <Announcement role="alert" style={styles.words}>
              <Text
                tx={lostTx || refusalTx || endedTx || 'directMessageScreen.notSent'}
                fontPreset="SMALL_BOOK"
                color="cherryRed"
                textAlign="right"
              />
            </Announcement>
          ) : waitsTx ? (
            <Text tx={waitsTx} aria-hidden fontPreset="SMALL_BOOK" color="grey" textAlign="right" />
          ) : progress !== undefined ? (
            <Text
              tx="directMessageScreen.uploaded"
              txOptions={{ percent: Math.floor(100 * progress) }}
              aria-live="off" // else each percent would be read aloud
              fontPreset="SMALL_BOOK"
              color="grey"
            />
          ) : null}
          {failure && !lostTx && (refusalTx || !endedTx) ? (
            <TextButton tx="common.tryAgain" hitSlop={8} onPress={after(directMessageStore.sendAgain)} />
          ) : null}
          {failure || media ? (
            <TextButton
              tx={hasRoom && (text || media) ? 'directMessageScreen.takeBack' : 'common.remove'}
              hitSlop={8}
              onPress={after(directMessageStore.takeBack)}
            />
          ) : null}
        </View>
      ) : null}
    </>
  )
})

const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  words: { flexShrink: 1 },
  below: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: moderateScale(16),
    paddingLeft: 10,
    // Ends where the bubbles do, beside the pictures.
    paddingRight: moderateScale(36) + 18,
    marginBottom: moderateScale(8),
  },
})
