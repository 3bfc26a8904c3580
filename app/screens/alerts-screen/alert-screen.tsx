import { useFocusEffect } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import { UnreadDot } from 'app/design-system/components/atoms/unread-dot'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { Pills } from 'app/design-system/components/molecules/pills'
import { goToNotificationSettingsScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { UserNotificationCategories, type UserNotificationCategory } from 'app/models/notifications-store/notification'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { onBackground } from 'app/platform/lifecycle/app-state'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AlertCategoryFeedList } from './alert-category-feed-list'

/** Requests have no pill: "All" lists them above the others. */
const categories: UserNotificationCategory[] = UserNotificationCategories.filter((category) => category !== 'Request')

export const AlertScreen = observer(function AlertScreen({ navigation }: ScreenProps<'alertScreen'>) {
  const { notificationsStore } = useStores()
  const [selected, setSelected] = useState<UserNotificationCategory>('All')

  useFocusEffect(
    useCallback(() => {
      void notificationsStore.getNotificationsUnreadCount()
      return () => void notificationsStore.getNotificationsUnreadCount()
    }, [notificationsStore]),
  )
  useEffect(() => {
    // Leaving the app also counts as having read them: the user may never return to this page.
    const stopListening = onBackground(() => void notificationsStore.markPendingNotificationsAsViewed())
    return () => {
      stopListening()
      void notificationsStore.markPendingNotificationsAsViewed()
      notificationsStore.clearNotificationsWithActionTaken()
    }
  }, [notificationsStore])

  const pills = categories.map((category) => ({
    tx: `alertScreen.${category}` as const,
    rightAccessory:
      category !== selected && notificationsStore.unreadCountForCategory(category) ? (
        <UnreadDot style={styles.dot} />
      ) : null,
  }))
  return (
    <Screen backgroundColor={palette.white}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        titleTx="alertScreen.title"
        rightIcon="settings"
        rightIconSize={18}
        rightAccessibilityLabel={translate('notificationSettings.notifications')}
        onRightPress={() => goToNotificationSettingsScreen(navigation)}
      />
      <View style={styles.pills}>
        <Pills
          pills={pills}
          isSingleSelect
          showXIconOnSelected={false}
          fontPreset="SMALL_BOOK"
          selectedIndicies={[categories.indexOf(selected)]}
          setSelectedIndicies={([index = 0]) => setSelected(categories[index] ?? 'All')}
        />
      </View>
      <AlertCategoryFeedList
        key={selected}
        category={selected}
        feed={notificationsStore.notificationFeedForCategory(selected)}
      />
    </Screen>
  )
})

const styles = StyleSheet.create({
  pills: { paddingVertical: moderateScale(6) },
  dot: { marginLeft: 6 },
})
