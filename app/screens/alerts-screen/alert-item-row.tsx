import { IconButton } from 'app/design-system/components/atoms/icon-button'
import {
  SwipeableCell,
  type SwipeableCellContext,
  type SwipeState,
} from 'app/design-system/components/molecules/swipeable-cell'
import { GenericNotification } from 'app/design-system/components/organisms/alert-side-bar'
import { showFailure } from 'app/dialogs/show-failure'
import { translate } from 'app/i18n/translate'
import type { Notification } from 'app/models/notifications-store/notification'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { wait } from 'app/utils/wait'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

const DELETE_DELAY = 1000

interface AlertItemRowProps {
  notification: Notification
  index: number
  swipeableCellContext: SwipeableCellContext
}

/** Deleted by a swipe to the left. */
export function AlertItemRow({ notification, index, swipeableCellContext }: AlertItemRowProps) {
  const { notificationsStore } = useStores()
  const [state, setState] = useState<SwipeState>()
  const { id } = notification

  /** Continues even if the screen closes. */
  const remove = async () => {
    setState('swipedAwayRight')
    await wait(DELETE_DELAY)
    const result = await notificationsStore.deleteNotification(id)
    if (result?.kind === 'ok') return
    setState('closed')
    if (result) showFailure(result, { [result.kind]: 'alertScreen.failedToDelete' })
  }
  return (
    <SwipeableCell
      index={index}
      swipeableCellContext={swipeableCellContext}
      state={state}
      foregroundBgColor={palette.white}
      containerStyle={styles.cell}
      rightHiddenItem={
        <View style={styles.hidden}>
          <IconButton
            icon="trash"
            color="white"
            size={20}
            hitSlop={30}
            accessibilityLabel={translate('common.delete')}
            onPress={() => setState('swipedAwayRight')}
          />
        </View>
      }
      onRightSwipeAway={() => void remove()}
    >
      <GenericNotification notification={notification} />
    </SwipeableCell>
  )
}

const styles = StyleSheet.create({
  cell: { backgroundColor: palette.cherryRed },
  hidden: {
    flex: 1,
    width: 60,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.cherryRed,
  },
})
