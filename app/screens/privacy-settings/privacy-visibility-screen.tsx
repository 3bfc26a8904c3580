import { SpacerRow, TextRow, type TextRowProps } from 'app/design-system/components/molecules/rows'
import { goToAccountPrivacyScreen, goToGameStatCardsSettingsScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { PrivacyPage } from './privacy-page'

export const PrivacyVisibilityScreen = observer(function PrivacyVisibilityScreen({
  navigation,
}: ScreenProps<'privacyVisibilityScreen'>) {
  const { isProfilePrivate, isGameStatCardHidden } = useStores().userSettingsStore
  return (
    <PrivacyPage titleTx="userEditProfileScreen.privacyVisibility">
      <SpacerRow size={15} />
      <ChoiceRow
        titleTx="userEditProfileScreen.profileVisibility"
        rightTx={isProfilePrivate ? 'common.private' : 'common.public'}
        onPress={() => goToAccountPrivacyScreen(navigation)}
      />
      <ChoiceRow
        titleTx="userEditProfileScreen.gameStatCards"
        rightTx={isGameStatCardHidden ? 'common.hidden' : 'common.public'}
        onPress={() => goToGameStatCardsSettingsScreen(navigation)}
      />
    </PrivacyPage>
  )
})

const ChoiceRow = (props: TextRowProps) => (
  <TextRow
    titleNumberOfLines={0}
    rightTextStyle={{ color: palette.grey, flexShrink: 0 }}
    rightIcon="grayCarrot"
    {...props}
  />
)
