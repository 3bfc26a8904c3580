import type { TxKey } from 'app/i18n/translate'
import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import { formatNumber } from 'app/utils/numbers'
import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { defaultBG, ProgressBar, type ProgressBarProps } from '../atoms/progress-bar'
import { Text } from '../atoms/text'

export interface RewardProgressSection {
  /** The section is as long as this count's share of `totalCount`. */
  count: number
  color: string
  /** Left to right; overrides `color`. */
  gradient?: readonly [string, string, ...string[]]
  title?: string
  /** Overrides `title`. */
  titleTx?: TxKey
  /** A second, lighter text behind the title. */
  subText?: string
  subTx?: TxKey
  /** Shown in place of `count`. */
  displayCount?: string | number
}

interface RewardProgressBarProps extends Pick<ProgressBarProps, 'backgroundColor' | 'backgroundGradient'> {
  sections: readonly RewardProgressSection[]
  totalCount?: number
  /** Lists the sections with their counts below the bar. */
  showCounts?: boolean
  containerStyle?: StyleProp<ViewStyle>
  barStyle?: StyleProp<ViewStyle>
  countRowStyle?: StyleProp<ViewStyle>
  dotStyle?: StyleProp<ViewStyle>
  titleTextStyle?: StyleProp<TextStyle>
  subTextStyle?: StyleProp<TextStyle>
  countTextStyle?: StyleProp<TextStyle>
}

const percentOf = (count: number, total: number) => (count > 0 ? Math.min((count * 100) / total, 100) : 0)

/** Coloured sections end to end, each as long as its share of the total. */
export const RewardProgressBar = ({
  sections,
  totalCount = 0,
  showCounts = false,
  backgroundColor = defaultBG,
  backgroundGradient,
  containerStyle,
  barStyle,
  ...rowStyles
}: RewardProgressBarProps) => (
  <View style={containerStyle}>
    <ProgressBar
      sections={sections.map(({ count, color, gradient }) => ({
        color,
        gradient,
        value: percentOf(count, totalCount),
      }))}
      {...{ backgroundColor, backgroundGradient }}
      containerStyle={[styles.bar, barStyle]}
    />
    {showCounts
      ? sections.map((section, index) => <CountRow key={index} {...{ section, totalCount }} {...rowStyles} />)
      : null}
  </View>
)

/** Strings come from the server and may include a unit: they stay unchanged. */
const withSeparators = (count: string | number) => (typeof count === 'number' ? formatNumber(count) : count)

type CountRowProps = Omit<RewardProgressBarProps, 'sections'> & { section: RewardProgressSection; totalCount: number }

function CountRow({ section, totalCount, ...own }: CountRowProps) {
  const { count, displayCount = count, color, gradient = [color, color], title, titleTx, subText, subTx } = section
  return (
    <View style={[styles.row, own.countRowStyle]}>
      <LinearGradient colors={gradient} start={[0, 0]} end={[1, 0]} style={[styles.dot, own.dotStyle]} />
      <Text fontPreset="TINY_BOLD" color="grey" numberOfLines={1} style={[styles.title, own.titleTextStyle]}>
        <Text tx={titleTx} text={title} />
        {subText || subTx ? (
          <Text color="lightGrey" style={own.subTextStyle}>
            {' '}
            <Text tx={subTx} text={subText} />
          </Text>
        ) : null}
      </Text>
      <Text
        text={`${withSeparators(displayCount)}/${formatNumber(totalCount)}`}
        fontPreset="TINY_BOLD"
        color="grey"
        style={own.countTextStyle}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { borderRadius: moderateScale(3) },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6), marginTop: moderateScale(6) },
  dot: circle(moderateScale(8)),
  title: { flex: 1 },
})
