import type { TextOrTx } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { StyleSheet, View } from 'react-native'
import { Announcement } from '../../atoms/announcement'
import { Button, type ButtonProps } from '../../atoms/button'
import { Text } from '../../atoms/text'
import { NotificationRow, type NotificationRowProps } from './notification-row'

export type NotificationButton = Pick<
  ButtonProps,
  'text' | 'tx' | 'txOptions' | 'theme' | 'loading' | 'disabled' | 'onPress'
>

interface NotificationRowWithButtonsProps extends Omit<NotificationRowProps, 'bottomComponent'> {
  buttons: NotificationButton[]
  /** Shows `hiddenText` or `hiddenTx` instead. */
  hideButtons?: boolean
  hiddenText?: TextOrTx['text']
  hiddenTx?: TextOrTx['tx']
  hiddenTxOptions?: TextOrTx['txOptions']
}

export function NotificationRowWithButtons({
  buttons,
  hideButtons = false,
  hiddenText,
  hiddenTx,
  hiddenTxOptions,
  ...row
}: NotificationRowWithButtonsProps) {
  const { notificationsStore } = useStores()
  const { id } = row.notification

  const press = ({ onPress }: NotificationButton): ButtonProps['onPress'] => {
    return (event) => {
      void notificationsStore.makeNotificationsViewed(id, { source: 'alert-screen' })
      notificationsStore.trackNotificationInteraction(id, { source: 'alert-screen' })
      onPress?.(event)
    }
  }
  const isBusy = buttons.some(({ loading }) => loading)
  const width = `${Math.floor(100 / buttons.length - 1)}%` as const
  const bottom = hideButtons ? (
    <Text text={hiddenText} tx={hiddenTx} txOptions={hiddenTxOptions} fontPreset="SUBBODY_BOOK" color="grey" />
  ) : (
    <View style={styles.buttons}>
      {buttons.map((button, place) => (
        <Button
          key={place}
          preset="cta_medium"
          disabled={isBusy && !button.loading}
          {...button}
          onPress={press(button)}
          style={{ width, minWidth: 0 }}
        />
      ))}
    </View>
  )
  return (
    <NotificationRow
      {...row}
      bottomComponent={buttons.length ? <Announcement onlyChanges>{bottom}</Announcement> : undefined}
    />
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
})
