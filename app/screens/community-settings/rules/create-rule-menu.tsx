import { LONGEST } from 'app/api/records/limits'
import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { HeaderRow } from 'app/design-system/components/molecules/rows'
import { askForText } from 'app/dialogs/ask-for-text'
import { translate } from 'app/i18n/translate'

interface CreateRuleMenuProps {
  sheetRef: SheetRef
  onCustom: (title: string) => void
  onRecommended: () => void
}

export function CreateRuleMenu({ sheetRef, onCustom, onRecommended }: CreateRuleMenuProps) {
  const close = () => sheetRef.current?.dismiss()
  const askForTitle = () =>
    askForText({
      title: translate('communityEditRules.createNewRule'),
      message: translate('communityEditRules.enterARuleTitle'),
      confirm: translate('common.ok'),
      longest: LONGEST.ruleTitle,
      onEntered(title) {
        close()
        if (title) onCustom(title)
      },
    })
  return (
    <ActionMenu
      sheetRef={sheetRef}
      snapPoints={['70%']}
      showFooterGradient={false}
      accessibilityLabel={translate('communityEditRules.chooseType')}
      listHeaderComponent={<HeaderRow titleTx="communityEditRules.chooseType" />}
      menuItems={[
        { titleTx: 'communityEditRules.customRule', rightIcon: 'grayCarrot', onPress: askForTitle },
        {
          titleTx: 'communityEditRules.recommendedRule',
          rightIcon: 'grayCarrot',
          onPress: () => {
            close()
            onRecommended()
          },
        },
      ]}
    />
  )
}
