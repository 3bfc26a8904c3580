import { showFailure } from 'app/dialogs/show-failure'
import type { UserNotificationCategory } from 'app/models/notifications-store/notification'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { formatCount } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Loader } from '../../atoms/loader'
import { TextButton } from '../../atoms/text-button'

export const MarkAllAsRead = observer(function MarkAllAsRead({ category }: { category: UserNotificationCategory }) {
  const { notificationsStore } = useStores()
  const [isMarking, setIsMarking] = useState(false)
  const count = notificationsStore.unreadCountForCategory(category)

  const mark = async () => {
    setIsMarking(true)
    showFailure(await notificationsStore.makeNotificationCategoryViewed(category, { source: 'alert-screen' }))
    setIsMarking(false)
  }
  return (
    <View style={styles.line}>
      {isMarking ? (
        <Loader size={15} color={palette.lightGrey} />
      ) : (
        <TextButton
          tx={count ? 'alertScreen.markAllReadCount' : 'alertScreen.markAllRead'}
          txOptions={{ count: formatCount(count) }}
          color={count ? 'lightBlue' : 'lightGrey'}
          disabled={!count}
          hitSlop={10}
          onPress={() => void mark()}
        />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  line: {
    height: moderateScale(36),
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(16),
  },
})
