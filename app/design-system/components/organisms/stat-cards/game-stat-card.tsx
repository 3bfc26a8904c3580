import type { StatsCardRecord } from 'app/api/records/server-driven-ui'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { groupArray } from 'app/utils/group-array'
import { StyleSheet, View } from 'react-native'
import { withDefaults } from '../../atoms/node-props'
import { TolvaImage } from '../../atoms/tolva-image'
import { TolvaText } from '../../atoms/tolva-text'
import { TolvaComponent } from '../tolva-component'

/** A player's results in a game: characters, statistics and rank. */
export function GameStatCard({ data }: { data?: StatsCardRecord | null }) {
  if (!data) return null
  const { backgroundImageUrl, title = {}, characterImageUrls, pictureNames, stats, rank, rightComponent } = data
  return (
    <View style={styles.card}>
      <View style={StyleSheet.absoluteFill}>
        <TolvaImage data={{ imageUrl: backgroundImageUrl, resizeMode: 'cover', style: styles.background }} />
      </View>
      <TolvaText data={withDefaults(TITLE, title)} />
      <View style={styles.body}>
        <Characters urls={characterImageUrls ?? []} names={pictureNames} />
        <View style={styles.figures}>
          {groupArray(stats, 2).map((pair, row) => (
            <View key={row} style={styles.pair}>
              {pair.map(({ stat, label }, at) => (
                <View key={at} style={styles.figure}>
                  <TolvaText data={withDefaults(FIGURE, stat)} />
                  <TolvaText data={withDefaults(LABEL, label)} />
                </View>
              ))}
            </View>
          ))}
        </View>
        <View style={styles.side}>
          {rightComponent ? <TolvaComponent data={rightComponent} /> : <Rank rank={rank} />}
        </View>
      </View>
    </View>
  )
}

interface CharactersProps {
  urls: string[]
  names?: StatsCardRecord['pictureNames']
}

const Characters = ({ urls: [main = '', ...others], names }: CharactersProps) => (
  <View style={styles.characters}>
    <TolvaImage data={{ imageUrl: main, accessibilityLabel: names?.[main], style: styles.mainCharacter }} />
    {others.length ? (
      <View style={styles.otherCharacters}>
        {others.map((imageUrl, at) => (
          <TolvaImage
            key={at}
            data={{ imageUrl, accessibilityLabel: names?.[imageUrl], resizeMode: 'cover', style: styles.character }}
          />
        ))}
      </View>
    ) : null}
  </View>
)

const Rank = ({ rank }: Pick<StatsCardRecord, 'rank'>) =>
  rank ? (
    <>
      <TolvaImage data={withDefaults(EMBLEM, rank.image)} />
      {rank.stat?.text || rank.stat?.tx ? <TolvaText data={withDefaults(FIGURE, rank.stat)} /> : null}
      <TolvaText data={withDefaults(LABEL, rank.label)} />
    </>
  ) : null

/** Legible over any picture. */
const figureStyle = {
  color: palette.white,
  textAlign: 'center',
  textShadowColor: palette.black,
  textShadowOffset: { width: 0, height: 2 },
  textShadowRadius: 5,
}
/** The card's height is fixed: larger texts would run into each other. */
const FIGURE = { fontPreset: 'SUBBODY_BOLD', style: figureStyle, maxFontSizeMultiplier: 1 } as const
const LABEL = { ...FIGURE, fontPreset: 'TINY_BOLD', style: { ...figureStyle, opacity: 0.5 } } as const
const TITLE = {
  fontPreset: 'BODY_MEDIUM',
  numberOfLines: 1,
  leftImage: { size: 30, style: { marginRight: moderateScale(6) } },
  rightImage: { size: 30, style: { marginLeft: moderateScale(6) } },
  style: { color: palette.white },
} as const
const EMBLEM = { withAspectRatio: true, style: { width: '100%' } }

const styles = StyleSheet.create({
  card: {
    height: moderateScale(205, 1),
    borderRadius: moderateScale(12),
    overflow: 'hidden',
    padding: moderateScale(12),
    gap: moderateScale(6),
    backgroundColor: palette.darkGrey,
  },
  /** The parent must have no padding: on phones, 100% wouldn't include it. */
  background: { width: '100%', height: '100%' },
  body: { flex: 1, flexDirection: 'row', minHeight: 0 },
  // Large pictures shrink, else they push the small ones out of the card.
  characters: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', minHeight: 0 },
  mainCharacter: { width: '100%', flexGrow: 1, flexShrink: 1, flexBasis: 0, minHeight: 0 },
  otherCharacters: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: moderateScale(5),
    marginTop: moderateScale(5),
  },
  character: { flex: 1, minWidth: 0, aspectRatio: 1 },
  figures: { flex: 3, justifyContent: 'center', alignItems: 'center', gap: moderateScale(6) },
  pair: { flexDirection: 'row', alignSelf: 'stretch' },
  figure: { flex: 1, alignItems: 'center' },
  side: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
