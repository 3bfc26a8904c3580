import { Screen } from 'app/components/screen'
import { Loader } from 'app/design-system/components/atoms/loader'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow, TextRow } from 'app/design-system/components/molecules/rows'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { tellFailure } from 'app/utils/tell-failure'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SettingSections } from './setting-sections'

export const NotificationSettingsSubcategoryScreen = observer(function NotificationSettingsSubcategoryScreen({
  navigation,
  route,
}: ScreenProps<'notificationSettingsSubcategoryScreen'>) {
  const { notificationsStore } = useStores()
  const [isResetting, setIsResetting] = useState(false)
  const { category, subcategory: id } = route.params
  const subcategory = notificationsStore.notificationSettings.categories.get(category)?.subCategories?.get(id)
  const isSynced = isResetting || Boolean(subcategory?.usesDefaults)

  const reset = async () => {
    setIsResetting(true)
    tellFailure(await notificationsStore.resetNotificationSubcategorySettings(category, id))
    setIsResetting(false)
  }
  return (
    <Screen backgroundColor={palette.navBG}>
      <NavigationBar
        leftPreset="back_button"
        titleText={subcategory?.label}
        rightTx="common.done"
        onRightPress={navigation.goBack}
      />
      <ScrollView>
        <SpacerRow />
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
      </ScrollView>
    </Screen>
  )
})

const styles = StyleSheet.create({
  loader: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
})
