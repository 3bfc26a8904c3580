import { Text } from 'app/components/legacy/text'
import type { TxKey } from 'app/i18n/translate'
import { themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { MatchPicture } from './match-picture'
import { HighlightItem, PlayerCard } from './player-card'
import { isPlayer, useMatch } from './use-match'

export const LolMatchDetails = observer(function LolMatchDetails() {
  const { lol, selectedUserId } = useMatch()
  const player = lol?.players.find((one) => isPlayer(one, selectedUserId))
  const { playerCard: card } = player ?? {}
  return (
    <PlayerCard
      isLoaded={Boolean(lol?.matchInfo)}
      picture={player?.userProfilePic}
      username={player?.username}
      gameName={player?.gameName}
      subheader={card?.subheader}
      isWin={card?.won}
      characterImgUrl={card?.characterImgUrl}
      badges={
        <>
          <Picture url={card?.dragonSoulImgUrl} size={30} />
          <Picture url={card?.chosenElementImgUrl} size={30} />
        </>
      }
    >
      <View style={styles.upper}>
        <View style={styles.spells}>
          <Picture url={card?.spell1ImgUrl} />
          <Picture url={card?.spell2ImgUrl} />
        </View>
        <Picture url={card?.keystoneRuneImgUrl} />
        <Figure value={card?.minions} tx="matchDetails.minions" />
        <Figure value={card?.gold} tx="matchDetails.gold" />
      </View>
      <View style={styles.lower}>
        <Label tx="matchDetails.highlights" />
        <View style={styles.highlights}>
          {card?.highlights.map((item, place) => (
            <HighlightItem key={place} item={item} />
          ))}
        </View>
      </View>
    </PlayerCard>
  )
})

const Picture = ({ url, size = 33 }: { url?: string | null; size?: number }) =>
  url ? <MatchPicture url={url} style={{ width: size, height: size }} /> : null

const Figure = ({ value, tx }: { value?: number; tx: TxKey }) => (
  <View style={styles.figure}>
    <Text
      text={value ? String(value) : ''}
      size={15}
      weight="bold"
      color={themePalette.black}
      allowFontScaling={false}
    />
    <Label tx={tx} />
  </View>
)

const Label = ({ tx }: { tx: TxKey }) => (
  <Text tx={tx} size={11} weight="bold" align="center" color={themePalette.transparentBlack} allowFontScaling={false} />
)

const styles = StyleSheet.create({
  upper: { flex: 0.6, flexDirection: 'row', alignItems: 'center', gap: 6 },
  spells: { gap: 6 },
  figure: { flex: 1, alignItems: 'center' },
  lower: { flex: 0.4, justifyContent: 'center', gap: 4 },
  highlights: { flexDirection: 'row', justifyContent: 'space-around' },
})
