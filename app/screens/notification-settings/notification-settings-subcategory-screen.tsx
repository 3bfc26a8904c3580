import { Loader } from 'app/design-system/components/atoms/loader'
import { SpacerRow, TextRow } from 'app/design-system/components/molecules/rows'
import { showFailure } from 'app/dialogs/show-failure'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SettingPage } from './setting-page'
import { SettingSections } from './setting-sections'

export const NotificationSettingsSubcategoryScreen = observer(function NotificationSettingsSubcategoryScreen({
  route,
}: ScreenProps<'notificationSettingsSubcategoryScreen'>) {
  const { notificationsStore } = useStores()
  const [isResetting, setIsResetting] = useState(false)
  const { category, subcategory: id } = route.params
  const subcategory = notificationsStore.notificationSettings.categories.get(category)?.subCategories?.get(id)
  const isSynced = isResetting || Boolean(subcategory?.usesDefaults)

  const reset = async () => {
    setIsResetting(true)
    showFailure(await notificationsStore.resetNotificationSubcategorySettings(category, id))
    setIsResetting(false)
  }
  return (
    <SettingPage title={subcategory?.label}>
      <SettingSections
        sections={subcategory?.sections}
        save={(section, value) =>
          notificationsStore.updateNotificationSettings({
            categories: {
              [category]: { subCategories: { [subcategory?.key ?? id]: { sections: { [section]: { value } } } } },
            },
          })
        }
      />
      <SpacerRow />
      <View>
        <TextRow
          titleTx={isSynced ? 'notificationSettings.syncedWithDefault' : 'notificationSettings.syncWithDefault'}
          titleColor={isSynced ? 'lightGrey' : 'lightBlue'}
          disabled={isSynced}
          onPress={() => void reset()}
        />
        {isResetting ? <Loader size={20} containerStyle={styles.loader} /> : null}
      </View>
    </SettingPage>
  )
})

const styles = StyleSheet.create({
  loader: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
})
