import type { MatchOverviewNode, TextNode } from 'app/api/records/server-driven-ui'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'
import { withDefaults } from '../../atoms/node-props'
import { Text } from '../../atoms/text'
import { TolvaImage } from '../../atoms/tolva-image'
import { TolvaText } from '../../atoms/tolva-text'

/** A match in one line: what was played, when, and how it ended. */
export function TolvaMatchOverview({ data }: { data: MatchOverviewNode }) {
  const primary = { fontPreset: data.primaryFontPreset, color: data.primaryFontColor, maxFontSizeMultiplier }
  const secondary = { fontPreset: data.secondaryFontPreset, color: data.secondaryFontColor, maxFontSizeMultiplier }
  const pair = (small: TextNode | null | undefined, large: TextNode | null | undefined) => (
    <>
      <TolvaText data={withDefaults(secondary, small)} />
      <TolvaText data={withDefaults(primary, large)} />
    </>
  )
  return (
    <View style={styles.banner}>
      <View style={styles.background}>
        <TolvaImage data={withDefaults(BACKGROUND, data.backgroundImage)} />
      </View>
      <View style={styles.left}>
        <TolvaImage data={withDefaults(PICTURE, data.leftImage)} />
        <View style={styles.names}>{pair(data.leftTopText, data.leftBottomText)}</View>
      </View>
      <View style={styles.centred}>{pair(data.matchTime, data.matchDuration)}</View>
      <View style={styles.scores}>
        <View style={styles.team}>{pair(data.team1Name, data.team1Score)}</View>
        <Text text=":" fontPreset="BODY_MEDIUM" color="grey" style={styles.colon} />
        <View style={styles.team}>{pair(data.team2Name, data.team2Score)}</View>
      </View>
    </View>
  )
}

/** Limited, because everything must fit on one line. */
const maxFontSizeMultiplier = 1.2
const BACKGROUND = {
  resizeMode: 'cover',
  style: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', opacity: 0.5 },
} as const
const PICTURE = { size: 36, style: { marginRight: 9 } }

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: moderateScale(9),
    overflow: 'hidden',
    paddingVertical: moderateScale(14),
    paddingLeft: moderateScale(12),
    paddingRight: moderateScale(16),
  },
  background: { ...StyleSheet.absoluteFill, backgroundColor: palette.black },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  names: { flexShrink: 1, alignItems: 'flex-start' },
  centred: { alignItems: 'center' },
  /** A long name must not push the other one, or the time, out of sight. */
  team: { alignItems: 'center', maxWidth: moderateScale(80) },
  scores: { flexDirection: 'row', alignItems: 'center', marginLeft: moderateScale(15) },
  colon: { marginHorizontal: moderateScale(5) },
})
