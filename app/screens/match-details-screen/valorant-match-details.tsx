import { Text } from 'app/components/legacy/text'
import type { TxKey } from 'app/i18n/translate'
import { ownColors } from 'app/platform/accessibility/own-colors'
import { themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import type { PropsWithChildren } from 'react'
import { type ImageStyle, StyleSheet, View } from 'react-native'
import { MatchPicture } from './match-picture'
import { HighlightItem, PlayerCard } from './player-card'
import { isPlayer, useMatch } from './use-match'

export const ValorantMatchDetails = observer(function ValorantMatchDetails() {
  const { valorant, selectedUserId } = useMatch()
  const player = valorant?.players.find((one) => isPlayer(one, selectedUserId))
  const { playerCard: card } = player ?? {}
  return (
    <PlayerCard
      isLoaded={Boolean(valorant?.matchInfo)}
      picture={player?.profilePicUrl}
      username={player?.username}
      gameName={player?.gameName}
      subheader={card?.subheader}
      isWin={card?.win}
      characterImgUrl={card?.characterImgUrl}
    >
      <View style={styles.weapons}>
        <Block tx="matchDetails.primary">
          <Weapon url={card?.primaryGunImgUrl} style={styles.primary} />
        </Block>
        <Block tx="matchDetails.secondary">
          <Weapon url={card?.secondaryGunImgUrl} style={styles.secondary} />
        </Block>
      </View>
      {card?.castsPerRound.length ? (
        <Block tx="matchDetails.castsPerRound">
          <View style={styles.row}>
            {card.castsPerRound.map(({ imgUrl, value }, place) => (
              <HighlightItem key={place} item={{ imgUrl, value: value.toFixed(2) }} tintColor={themePalette.black} />
            ))}
          </View>
        </Block>
      ) : null}
      <Block tx="matchDetails.highlights">
        <View style={styles.row}>
          {card?.highlights.map((item, place) => (
            <HighlightItem key={place} item={item} />
          ))}
        </View>
      </Block>
    </PlayerCard>
  )
})

const Block = ({ tx, children }: PropsWithChildren<{ tx: TxKey }>) => (
  <View>
    <Text preset="subhead" tx={tx} size={12} allowFontScaling={false} />
    {children}
  </View>
)

const Weapon = ({ url, style }: { url?: string | null; style: ImageStyle }) => (
  <View style={[styles.paper, style]}>
    <MatchPicture url={url} resizeMode="contain" contentPosition="left" style={StyleSheet.absoluteFill} />
  </View>
)

const styles = StyleSheet.create({
  weapons: { flexDirection: 'row', justifyContent: 'space-between' },
  /** White, since the pictures are black. */
  paper: { ...ownColors, backgroundColor: themePalette.white },
  primary: { width: 142, height: 40 },
  secondary: { width: 54, height: 30 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
})
