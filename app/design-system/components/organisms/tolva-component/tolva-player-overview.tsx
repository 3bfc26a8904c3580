import type { PlayerEntry, PlayerOverviewNode, TextNode } from 'app/api/records/server-driven-ui'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { LinearGradient } from 'expo-linear-gradient'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { nodeStyle, withDefaults } from '../../atoms/node-props'
import { TolvaImage } from '../../atoms/tolva-image'
import { TolvaText } from '../../atoms/tolva-text'
import type { ElementProps } from './element.types'
import { useScreenState } from './server-driven-screen-context'

/** The card of the player selected in the page's state, or of the first one. */
export const TolvaPlayerOverview = observer(({ data, draw }: ElementProps<PlayerOverviewNode>) => {
  const { playerDataKey, playerData = {}, backgroundColors, style } = data
  const chosen = String(useScreenState()?.valueForKey(playerDataKey))
  const player = Object.hasOwn(playerData, chosen) ? playerData[chosen] : Object.values(playerData)[0]
  if (!player) return null
  const { leftImage, leftTopText, leftBottomText, rightComponent, stats } = player
  return (
    <View style={[styles.card, nodeStyle(style)]}>
      <LinearGradient
        colors={gradientOf(backgroundColors)}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.top}>
        <View style={styles.player}>
          <TolvaImage data={withDefaults(PICTURE, leftImage)} />
          <View style={styles.names}>
            {hasWords(leftTopText) ? <TolvaText data={withDefaults(TOP, leftTopText)} /> : null}
            {hasWords(leftBottomText) ? <TolvaText data={withDefaults(BOTTOM, leftBottomText)} /> : null}
          </View>
        </View>
        <View style={styles.right}>{draw(rightComponent)}</View>
      </View>
      <View style={styles.stats}>{stats?.map(drawStat)}</View>
    </View>
  )
})

const drawStat = ({ topText, bottomText }: NonNullable<PlayerEntry['stats']>[number], at: number) => (
  <View key={at} style={styles.stat}>
    <TolvaText data={withDefaults(LABEL, topText)} />
    <TolvaText data={withDefaults(FIGURE, bottomText)} />
  </View>
)

const hasWords = (text?: TextNode | null) => Boolean(text?.text || text?.tx)

/** A gradient has at least two colours. */
const gradientOf = ([first = palette.tolvaBlue, ...others]: string[] = []) =>
  [first, ...(others.length ? others : [first])] as unknown as [string, string]

const PICTURE = { size: 36, style: { borderRadius: 18, marginRight: 9 } }
const TOP = { fontPreset: 'TINY_BOOK', color: palette.white } as const
const BOTTOM = { fontPreset: 'SUBBODY_BOLD', color: palette.white } as const
/** Limited, because three figures must fit side by side. */
const maxFontSizeMultiplier = 1.3
const LABEL = { fontPreset: 'TINY_BOOK', color: palette.darkGrey, maxFontSizeMultiplier } as const
const FIGURE = { fontPreset: 'SUBBODY_BOLD', maxFontSizeMultiplier } as const

const styles = StyleSheet.create({
  card: { borderRadius: moderateScale(9), overflow: 'hidden' },
  top: {
    flexDirection: 'row',
    paddingTop: moderateScale(14),
    paddingLeft: moderateScale(12),
    paddingRight: moderateScale(16),
    paddingBottom: moderateScale(25),
  },
  player: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  names: { flexShrink: 1, alignItems: 'flex-start', justifyContent: 'center' },
  right: { justifyContent: 'center' },
  stats: { flexDirection: 'row', paddingHorizontal: moderateScale(7), backgroundColor: palette.passiveGrey },
  stat: {
    flex: 1,
    alignItems: 'flex-start',
    justifyContent: 'center',
    marginTop: -moderateScale(10),
    marginBottom: moderateScale(10),
    marginHorizontal: moderateScale(5),
    paddingVertical: moderateScale(10),
    paddingLeft: moderateScale(10),
    borderRadius: 5,
    backgroundColor: palette.white,
    ...DROP_SHADOW_STYLE,
  },
})
