import { Text } from 'app/design-system/components/atoms/text'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { StyleSheet, View } from 'react-native'

interface Props {
  titleTx: TxKey
  /** What was played, and when. */
  subtitle?: string
  match: { userId: string; gameId: string; matchId: string }
}

/** The navigation bar of a match's page, with a share button. */
export function MatchBar({ titleTx, subtitle, match: { userId, gameId, matchId } }: Props) {
  const { mediaStore } = useStores()
  const share = () =>
    mediaStore.share({
      share_type: 'match-details',
      data: { user_id: userId, game_id: gameId, match_stats_id: matchId },
    })
  return (
    <NavigationBar
      backgroundColor="white"
      leftPreset="back_button"
      titleComponent={
        <View style={styles.title}>
          <Text tx={titleTx} fontPreset="CALLOUT_MEDIUM" textAlign="center" {...LINE} />
          {subtitle ? <Text text={subtitle} fontPreset="TINY_BOOK" textAlign="center" {...LINE} /> : null}
        </View>
      }
      rightIcon="share"
      rightIconColor="tolvaBlue"
      rightIconSize={18}
      rightAccessibilityLabel={translate('common.share')}
      onRightPress={() => void share()}
    />
  )
}

/** Limits the font scale, since title and subtitle share a bar of fixed height. */
const LINE = { numberOfLines: 1, maxFontSizeMultiplier: 1.2 }

const styles = StyleSheet.create({ title: { maxWidth: '100%' } })
