import { HeaderRow, LabelRow, RadioRow, SwitchRow } from 'app/design-system/components/molecules/rows'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { tellFailure } from 'app/utils/tell-failure'
import { observer } from 'mobx-react-lite'
import { PrivacyPage } from './privacy-page'

const choices = [
  {
    value: false,
    titleTx: 'common.public',
    subTitleTx: 'gameStatCardsSettingsScreen.publicStatCardLabel',
    subTitleNumberOfLines: 2,
  },
  { value: true, titleTx: 'common.hidden', subTitleTx: 'gameStatCardsSettingsScreen.hiddenStatCardLabel' },
] as const

/** Who sees the user's game statistics, and their name in the games. */
export const GameStatCardsSettingsScreen = observer<ScreenProps<'gameStatCardsSettingsScreen'>>(
  function GameStatCardsSettingsScreen() {
    const { userSettingsStore } = useStores()
    const { isGameStatCardHidden, isInGameUsernameHidden } = userSettingsStore
    const dimmed = isGameStatCardHidden && { opacity: 0.4 }
    return (
      <PrivacyPage titleTx="userEditProfileScreen.gameStatCards">
        <HeaderRow titleTx="gameStatCardsSettingsScreen.gameStatCardVisibility" />
        <RadioRow
          sections={choices}
          selectedValue={isGameStatCardHidden}
          selectedIconStyle={{ tintColor: palette.onlineGreen }}
          onChange={async (isHidden) => tellFailure(await userSettingsStore.setGameStatCardHidden(isHidden))}
        />
        <LabelRow tx="gameStatCardsSettingsScreen.gameStatCardVisibilityLabel" />
        <HeaderRow titleTx="gameStatCardsSettingsScreen.inGameUsernameVisibility" />
        <SwitchRow
          titleTx="gameStatCardsSettingsScreen.hideUsername"
          titleStyle={dimmed}
          switchStyle={dimmed}
          value={isGameStatCardHidden || isInGameUsernameHidden}
          disableTouches={isGameStatCardHidden}
          onChange={async (isHidden) => tellFailure(await userSettingsStore.setInGameUsernameHidden(isHidden))}
        />
        <LabelRow tx="gameStatCardsSettingsScreen.usernameVisibilityLabel" />
      </PrivacyPage>
    )
  },
)
