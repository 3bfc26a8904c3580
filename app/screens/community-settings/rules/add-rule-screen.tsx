import { LONGEST } from 'app/api/records/limits'
import { FormField, FormInput, FormScrollView } from 'app/components/form-cells'
import { Screen } from 'app/components/screen'
import { Button } from 'app/design-system/components/atoms/button'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow, LabelRow } from 'app/design-system/components/molecules/rows'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import type { ScreenProps } from 'app/navigators/routes'
import { themePalette } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NotFoundScreen } from '../../not-found-screen'
import { useSettingsPage } from '../use-settings-page'
import { RulePicture } from './rule-picture'
import { useRuleEditor } from './use-rule-editor'

const nothingMore = async () => ({ kind: 'ok' })

/** Writes a new rule, or changes one. Back keeps what was entered, as a draft if the rule is new. */
export const AddRuleScreen = observer(function AddRuleScreen({ route }: ScreenProps<'addRule'>) {
  const { isEditRule = false, isRecommended = false, published = 0 } = route.params ?? {}
  const { communityId, isGone } = useSettingsPage(nothingMore)
  const { form, publish, moveToDrafts, saveAndLeave, remove } = useRuleEditor(communityId, route.params)
  const { run, isBusy: isDeleting } = useTask()
  const menu = useSheetRef()
  const { bottom } = useSafeAreaInsets()
  const isBusy = form.isSaving || isDeleting
  const isComplete = form.watch(['title', 'description', 'image']).every((value) => value.trim())
  const text = isRecommended && { editable: false, inputStyle: { color: themePalette.grey } }

  const closeMenuAnd = (act: () => unknown) => () => {
    menu.current?.dismiss()
    void act()
  }
  const deleteRule = async () => {
    if (await run(remove)) form.leave()
  }

  if (isGone) return <NotFoundScreen />
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.navBG}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        onLeftPress={isBusy ? undefined : () => void saveAndLeave()}
        titleTx={isEditRule ? 'communityEditRules.edit' : 'communityEditRules.title'}
        rightIcon="ellipsis"
        rightAccessibilityLabel={translate('common.actions')}
        onRightPress={isBusy ? undefined : () => menu.current?.present()}
      />
      <FormScrollView isBusy={isBusy}>
        {isRecommended ? (
          <View style={styles.notice}>
            <Icon icon="info" size={16} color="grey" />
            <Text tx="communityEditRules.notEditable" fontPreset="SUBBODY_BOOK" color="grey" />
          </View>
        ) : null}
        <FormField form={form} name="image">
          {({ value, onChange }) => <RulePicture value={value} onChange={onChange} />}
        </FormField>
        <HeaderRow titleTx="communitySettings.ruleName" />
        <FormInput
          {...text}
          form={form}
          name="title"
          maxLength={LONGEST.ruleTitle}
          placeholderTx="communitySettings.newTitle"
          accessibilityLabel={translate('communitySettings.ruleName')}
        />
        <LabelRow tx="editRule.titleInfo" />
        <HeaderRow titleTx="common.description" />
        <FormInput
          {...text}
          form={form}
          name="description"
          multiline
          maxLength={LONGEST.ruleDescription}
          placeholderTx="communitySettings.addDescription"
          accessibilityLabel={translate('common.description')}
        />
        <LabelRow tx="editRule.descriptionInfo" />
      </FormScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + styles.footer.paddingTop }]}>
        <Button
          preset="round_large"
          tx="common.publish"
          loading={form.isSaving}
          disabled={isBusy || !isComplete || (isRecommended && published === 1)}
          onPress={() => void publish()}
        />
      </View>
      <ActionMenu
        sheetRef={menu}
        snapPoints={['70%']}
        showFooterGradient={false}
        menuItems={[
          published === 1 && {
            titleTx: 'communityEditRules.moveToDraft',
            subTitleTx: 'communityEditRules.removeFromCurrentRules',
            leftIcon: 'minus',
            rightIcon: 'grayCarrot',
            onPress: closeMenuAnd(moveToDrafts),
          },
          {
            titleTx: 'communityEditRules.deleteRule',
            subTitleTx: 'communityEditRules.deleteRule',
            leftIcon: 'trash',
            leftIconColor: 'alertRed',
            rightIcon: 'grayCarrot',
            onPress: closeMenuAnd(deleteRule),
          },
        ]}
      />
    </Screen>
  )
})

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    padding: moderateScale(12),
  },
  footer: { alignItems: 'center', paddingTop: moderateScale(12), backgroundColor: palette.white },
})
