import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { HeaderRow } from 'app/design-system/components/molecules/rows'
import { translate } from 'app/i18n/translate'
import { prompt } from 'app/platform/dialogs'

interface CreateRuleMenuProps {
  sheetRef: SheetRef
  onCustom: (title: string) => void
  onRecommended: () => void
}

export function CreateRuleMenu({ sheetRef, onCustom, onRecommended }: CreateRuleMenuProps) {
  const close = () => sheetRef.current?.dismiss()
  const askForTitle = () =>
    prompt(translate('communityEditRules.createNewRule'), translate('communityEditRules.enterARuleTitle'), [
      { text: translate('common.cancel'), style: 'cancel' },
      {
        text: translate('common.ok'),
        onPress: (title) => {
          close()
          if (title.trim()) onCustom(title.trim())
        },
      },
    ])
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
