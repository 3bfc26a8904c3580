import { isNotFound } from 'app/api/result'
import { Text, TextButton } from 'app/design-system'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { translate } from 'app/i18n/translate'
import type { ListedMessage } from 'app/models/direct-message-store/dm-message'
import type { OutgoingMessage } from 'app/models/direct-message-store/unsent-messages'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { getRefusalTx } from 'app/utils/tell-failure'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { MessageRow } from './message-row'

interface Props {
  message: OutgoingMessage
  older?: ListedMessage
  newer?: ListedMessage
  /** A press has taken its own button away. */
  onHandled(): void
}

/** A message on its way, as high as the one that takes its place. After a failure it offers what can be done. */
export const OutgoingRow = observer(function OutgoingRow({ message, older, newer, onHandled }: Props) {
  const { directMessageStore } = useStores()
  const { failure, media, place, text } = message
  const hasRoom = !media || !directMessageStore.drafts.get(place)?.media
  const isHeldUp = !failure && directMessageStore.outgoing.some((one) => one.place === place && one.failure)
  const state = translate(`directMessageScreen.${failure ? 'notSent' : isHeldUp ? 'waiting' : 'sending'}`)
  const refusalTx =
    failure && (getRefusalTx(failure) ?? (isNotFound(failure) ? 'directMessageScreen.ended' : undefined))
  const after = (act: (message: OutgoingMessage) => void) => () => {
    act(message)
    onHandled()
  }
  return (
    <View>
      <View
        role="group"
        accessible
        accessibilityLabel={`${state}: ${text || translate('directMessageScreen.picture')}`}
        style={styles.dimmed}
      >
        <MessageRow {...{ message, older, newer }} isOwn isLastSeen={false} isTapped={false} />
      </View>
      {failure ? (
        <View style={styles.failure}>
          <Announcement role="alert" style={styles.words}>
            <Text
              tx={refusalTx ?? 'directMessageScreen.notSent'}
              fontPreset="SMALL_BOOK"
              color="cherryRed"
              textAlign="right"
            />
          </Announcement>
          {refusalTx === 'directMessageScreen.ended' ? null : (
            <TextButton tx="common.tryAgain" hitSlop={8} onPress={after(directMessageStore.sendAgain)} />
          )}
          {hasRoom ? (
            <TextButton tx="directMessageScreen.takeBack" hitSlop={8} onPress={after(directMessageStore.takeBack)} />
          ) : null}
        </View>
      ) : null}
      {isHeldUp ? (
        <Text
          tx="directMessageScreen.waiting"
          aria-hidden
          fontPreset="SMALL_BOOK"
          color="grey"
          textAlign="right"
          style={styles.failure}
        />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  words: { flexShrink: 1 },
  failure: {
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
