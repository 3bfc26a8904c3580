import { GameSelectIcon } from 'app/components/game-select-icon'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { SCREEN_HEIGHT } from 'app/platform/constants'
import { spacing } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLfgMembers } from './use-lfg-members'

/** Shorter than the screen in the designs. */
export const IS_SHORT = SCREEN_HEIGHT < 667
export const ICON_SIZE = IS_SHORT ? 60 : 80

/** The group so far, with a place for everybody still to be found. */
export const UsersList = observer(() => {
  const { gamePlaceholderUri } = useStores().lfgStore
  return (
    <View style={styles.grid}>
      {useLfgMembers().map(({ key, picture, label, searching, accepted }) => (
        <GameSelectIcon
          key={key}
          iconSource={picture}
          fallbackIconSource={gamePlaceholderUri}
          iconSize={ICON_SIZE}
          text={searching ? translate('lfgSheet.searching') : label}
          textNumberLines={1}
          textStyle={styles.label}
          selectedOverride={accepted}
          disabled
          style={searching && styles.searching}
        />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing[3] },
  label: { width: ICON_SIZE * 1.15, fontSize: 13 },
  searching: { opacity: 0.5 },
})
