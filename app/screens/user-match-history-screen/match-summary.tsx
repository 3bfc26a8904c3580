import type { ValorantSummaryRecord } from 'app/api/records/match-stats'
import { Text } from 'app/components/legacy/text'
import { useLoad } from 'app/components/use-load'
import { Image } from 'app/design-system/components/atoms/image'
import { ListEnd } from 'app/design-system/components/molecules/list-state'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { useFittedLine } from 'app/platform/views/fitted-line'
import { spacing, themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import type { PropsWithChildren } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { getHitShares, getPlayTime } from './summary-texts'

/** A user's top agent and game mode, and how their hits are distributed. */
export const MatchSummary = observer(function MatchSummary({ userId }: { userId: string }) {
  const { userStatsStore } = useStores()
  const { state, reload } = useLoad(() => userStatsStore.fetchValorantMatchHistorySummary(userId), {
    isHeld: () => Boolean(userStatsStore.shownFor('valorantMatchHistorySummary', userId)),
  })
  const summary = userStatsStore.shownFor('valorantMatchHistorySummary', userId)
  if (!summary && state === 'error') return <ListEnd state={state} onRetry={reload} />

  const { topAgent, damageAccuracy, topGameMode } = summary ?? {}
  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.boxes}>
        <Box tx="userMatchHistory.topAgent">
          {summary ? (
            <Favourite
              image={topAgent?.characterImgUrl}
              name={topAgent?.characterName}
              millis={topAgent?.gameplayMillis}
            />
          ) : null}
        </Box>
        <Box tx="userMatchHistory.damageAccuracy">{summary ? <Accuracy hits={damageAccuracy} /> : null}</Box>
        <Box tx="userMatchHistory.topGameMode">
          {summary ? (
            <Favourite
              image={topGameMode?.gameModeImgUrl}
              name={topGameMode?.gameMode}
              millis={topGameMode?.gameplayMillis}
              tintColor={themePalette.black}
            />
          ) : null}
        </Box>
      </ScrollView>
    </View>
  )
})

const Box = ({ tx, children }: PropsWithChildren<{ tx: TxKey }>) => (
  <View style={styles.box}>
    <Text
      {...useFittedLine()}
      tx={tx}
      size={10}
      weight="bold"
      color={themePalette.grey8}
      numberOfLines={1}
      allowFontScaling={false}
    />
    {children}
  </View>
)

interface FavouriteProps {
  image?: string
  name?: string
  millis?: number
  tintColor?: string
}

const Favourite = ({ image, name, millis, tintColor }: FavouriteProps) => (
  <>
    <View style={styles.picture}>
      <Image source={image ? { uri: image } : undefined} tintColor={tintColor} style={styles.picture} />
    </View>
    <Text text={name} size={12} weight="bold" color={themePalette.black} numberOfLines={1} allowFontScaling={false} />
    <Text text={getPlayTime(millis)} size={11} color={themePalette.black} allowFontScaling={false} />
  </>
)

const Accuracy = ({ hits }: { hits: ValorantSummaryRecord['damageAccuracy'] }) => (
  <>
    <View style={styles.accuracy}>
      <View style={styles.shares}>
        {getHitShares(hits).map((share, part) => (
          <Text
            key={part}
            text={share}
            size={12}
            weight="bold"
            align="right"
            color={part === 1 ? themePalette.black : themePalette.lightGrey}
            allowFontScaling={false}
          />
        ))}
      </View>
      <Image
        source={hits ? { uri: hits.damageDummyImgUrl } : undefined}
        accessibilityLabel={translate('matchDetails.hits')}
        tintColor={themePalette.black}
        style={styles.body}
      />
    </View>
    <Text
      tx="userMatchHistory.lastMatches"
      txOptions={{ count: hits?.matchCount ?? 0 }}
      size={11}
      color={themePalette.black}
      allowFontScaling={false}
    />
  </>
)

const styles = StyleSheet.create({
  boxes: { gap: spacing[2], padding: spacing[3] },
  box: {
    width: 125,
    height: 125,
    paddingVertical: spacing[2],
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 10,
    backgroundColor: themePalette.paleGrey,
  },
  picture: { width: 45, height: 45 },
  accuracy: { flexDirection: 'row', alignItems: 'center', gap: spacing[2] },
  shares: { height: 58, justifyContent: 'space-between' },
  body: { width: 28, height: 58 },
})
