import { Loader } from 'app/design-system/components/atoms/loader'
import { HeaderRow, LabelRow, RadioRow, SwitchRow } from 'app/design-system/components/molecules/rows'
import { showFailure } from 'app/dialogs/show-failure'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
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
    const visibility = useSaving(userSettingsStore.setGameStatCardHidden)
    const username = useSaving(userSettingsStore.setInGameUsernameHidden)
    const dimmed = isGameStatCardHidden && { opacity: 0.4 }
    return (
      <PrivacyPage titleTx="userEditProfileScreen.gameStatCards">
        <SettingTitle tx="gameStatCardsSettingsScreen.gameStatCardVisibility" isSaving={visibility.isSaving} />
        <RadioRow
          sections={choices}
          selectedValue={isGameStatCardHidden}
          selectedIconStyle={{ tintColor: palette.onlineGreen }}
          onChange={(isHidden) => void visibility.save(isHidden)}
        />
        <LabelRow tx="gameStatCardsSettingsScreen.gameStatCardVisibilityLabel" />
        <SettingTitle tx="gameStatCardsSettingsScreen.inGameUsernameVisibility" isSaving={username.isSaving} />
        <SwitchRow
          titleTx="gameStatCardsSettingsScreen.hideUsername"
          titleStyle={dimmed}
          switchStyle={dimmed}
          value={isGameStatCardHidden || isInGameUsernameHidden}
          disableTouches={isGameStatCardHidden}
          onChange={(isHidden) => void username.save(isHidden)}
        />
        <LabelRow tx="gameStatCardsSettingsScreen.usernameVisibilityLabel" />
      </PrivacyPage>
    )
  },
)

/** A setting changes once the server has responded. Until then, its title shows a loader. */
function useSaving(change: (value: boolean) => Promise<{ kind: string }>) {
  const [unanswered, setUnanswered] = useState(0)
  const save = async (value: boolean) => {
    setUnanswered((count) => count + 1)
    showFailure(await change(value))
    setUnanswered((count) => count - 1)
  }
  return { isSaving: unanswered > 0, save }
}

const SettingTitle = ({ tx, isSaving }: { tx: TxKey; isSaving: boolean }) => (
  <View>
    <HeaderRow titleTx={tx} />
    {isSaving ? <Loader containerStyle={styles.loader} /> : null}
  </View>
)

const styles = StyleSheet.create({
  loader: { position: 'absolute', top: 0, bottom: 0, right: moderateScale(20), justifyContent: 'center' },
})
