import { useAutoRetry } from 'app/components/use-auto-retry'
import { Button } from 'app/design-system/components/atoms/button'
import { Loader } from 'app/design-system/components/atoms/loader'
import { Text } from 'app/design-system/components/atoms/text'
import { ListEnd } from 'app/design-system/components/molecules/list-state'
import type { LFGOption } from 'app/models/records/lfg-option'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

const labels = (options: readonly LFGOption[] = []) => options.map(({ label }) => label).join(', ')

/** How the user likes to play the current game, in short. */
export const PreferenceSummary = observer(({ onChange }: { onChange?: () => void }) => {
  const { gameStore } = useStores()
  const { currentGame, currentGamePreferences: preferences, hasPreferencesError } = gameStore
  const { state, retry } = useAutoRetry(hasPreferencesError ? 'error' : preferences ? 'done' : 'pending', () =>
    gameStore.fetchGamePreferences(currentGame?.id ?? ''),
  )
  if (!preferences) {
    if (state === 'pending') return <Loader size={30} containerStyle={styles.loader} />
    return <ListEnd state={state} onRetry={retry} />
  }
  if (!preferences.filledOut && !onChange) return null // the footer's button leads to them
  const types = preferences.getMatchTypes.filter(({ value }) => value)
  const parts = preferences.characters ? preferences.selectedCharacterValues : preferences.selectedRolValues
  return (
    <View style={styles.part}>
      <Text tx="lookingForGroupScreen.yourPreferences" fontPreset="BODY_BOLD" accessibilityRole="header" />
      <View style={styles.row}>
        {preferences.filledOut ? (
          <View style={styles.words}>
            {[labels(types), labels(parts)].map((line) =>
              line ? <Text key={line} text={line} fontPreset="SUBBODY_BOOK" color="darkGrey" /> : null,
            )}
          </View>
        ) : null}
        {onChange ? (
          <Button
            tx={preferences.filledOut ? 'lookingForGroupScreen.change' : 'lookingForGroupScreen.setYourPreferences'}
            preset="cta_small"
            theme="secondary"
            onPress={onChange}
          />
        ) : null}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  loader: { alignItems: 'center' },
  part: { gap: moderateScale(8) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: moderateScale(12) },
  words: { flex: 1, flexBasis: moderateScale(120), gap: moderateScale(4) },
})
