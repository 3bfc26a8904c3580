import type { GolfStatCard, GolfText } from 'app/api/records/golf'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import type { ColorKeyOrValue } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { FontPreset } from 'app/theme/typography'
import { groupArray } from 'app/utils/group-array'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  statCard?: GolfStatCard | null
  containerStyle?: StyleProp<ViewStyle>
}

export function RoundDetailsStatCard({ statCard, containerStyle }: Props) {
  if (!statCard) return null
  const { title, image, stats } = statCard
  return (
    <View style={[styles.card, containerStyle]}>
      {title ? (
        <View style={styles.title}>
          <Picture url={title.leftImage} />
          {title.text ? (
            <Text text={title.text} fontPreset="CALLOUT_BOLD" numberOfLines={1} style={styles.name} />
          ) : null}
          <Picture url={title.rightImage} />
        </View>
      ) : null}
      <View style={styles.row}>
        {image ? <Image source={{ uri: image }} withAspectRatio style={styles.character} /> : null}
        <View style={styles.stats}>
          {groupArray(stats, 2).map((pair, line) => (
            <View key={line} style={styles.pair}>
              {pair.map(({ stat, label }, place) => (
                <View key={place} style={styles.stat}>
                  <Words words={stat} fontPreset="SUBBODY_MEDIUM" />
                  <Words words={label} fontPreset="TINY_MEDIUM" color="lightGrey" />
                </View>
              ))}
            </View>
          ))}
        </View>
      </View>
    </View>
  )
}

const Picture = ({ url }: { url?: string | null }) =>
  url ? <Image source={{ uri: url }} resizeMode="contain" style={styles.icon} /> : null

const Words = ({ words, ...look }: { words?: GolfText | null; fontPreset: FontPreset; color?: ColorKeyOrValue }) => {
  const { text, color } = typeof words === 'string' ? { text: words, color: null } : (words ?? {})
  return text ? (
    <Text {...look} text={text} textAlign="center" numberOfLines={1} style={color ? { color } : null} />
  ) : null
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(8) },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: moderateScale(8) },
  name: { flexShrink: 1 },
  icon: { width: moderateScale(26), height: moderateScale(26) },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: moderateScale(6) },
  character: { height: moderateScale(150) },
  stats: { flex: 1, gap: moderateScale(12) },
  pair: { flexDirection: 'row' },
  stat: { flex: 1, alignItems: 'center' },
})
