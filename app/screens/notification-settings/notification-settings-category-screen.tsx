import { HeaderRow, LabelRow, TextRow } from 'app/design-system/components/molecules/rows'
import { show } from 'app/go-to/steps'
import type { NotificationSettingsSubcategory } from 'app/models/notifications-store/notification-settings'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { compareText } from 'app/utils/compare-text'
import { observer } from 'mobx-react-lite'
import { SettingPage } from './setting-page'
import { SettingSections } from './setting-sections'

/** Subcategories with custom settings come first. */
const customFirst = (one: NotificationSettingsSubcategory, other: NotificationSettingsSubcategory) =>
  Number(one.usesDefaults) - Number(other.usesDefaults) ||
  compareText(one.label.toLowerCase(), other.label.toLowerCase())

export const NotificationSettingsCategoryScreen = observer(function NotificationSettingsCategoryScreen({
  navigation,
  route,
}: ScreenProps<'notificationSettingsCategoryScreen'>) {
  const { notificationsStore } = useStores()
  const { category: key } = route.params
  const category = notificationsStore.notificationSettings.categories.get(key)
  const subCategories = category?.subCategories?.size ? category.subCategories : null

  return (
    <SettingPage title={category?.label}>
      {subCategories ? <HeaderRow titleTx="common.default" /> : null}
      <SettingSections
        sections={category?.sections}
        save={(section, value) =>
          notificationsStore.updateNotificationSettings({
            categories: { [key]: { sections: { [section]: { value } } } },
          })
        }
      />
      {subCategories ? (
        <>
          <LabelRow tx="notificationSettings.customSettingsLabel" />
          <HeaderRow titleTx="common.custom" />
          {[...subCategories.values()].sort(customFirst).map(({ id, label, usesDefaults }) => (
            <TextRow
              key={id}
              titleText={label}
              subTitleTx={usesDefaults ? 'common.default' : 'common.custom'}
              rightIcon="grayCarrot"
              rightIconSize={14}
              onPress={() =>
                show(navigation, 'notificationSettingsSubcategoryScreen', { category: key, subcategory: id })
              }
            />
          ))}
        </>
      ) : null}
    </SettingPage>
  )
})
