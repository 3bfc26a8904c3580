import { Text } from 'app/design-system/components/atoms/text'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ArrowIcon } from './arrow-icon'
import type { ScorecardCell } from './scorecard-lines'

type Theme = 'dark' | 'light'

/** One line of the grid. */
export const RoundDetailsScoreboardScorecardRow = ({
  theme = 'light',
  holes,
}: {
  theme?: Theme
  holes: ScorecardCell[]
}) => (
  <View style={[styles.line, getContainerStyle(theme)]}>
    {holes.map((hole, place) => {
      const cell = typeof hole === 'string' ? { text: hole } : hole
      return (
        <View key={place} style={[styles.cell, { flex: place === 0 ? 2 : place < 10 ? 1 : 1.5 }]}>
          <ArrowIcon icon={cell.leftIcon} size={10} />
          {cell.text ? (
            <Text
              text={cell.text}
              fontPreset={place === 11 ? 'TINY_BOLD' : 'TINY_MEDIUM'}
              numberOfLines={1}
              allowFontScaling={false}
              style={getCellTextStyle(theme)}
            />
          ) : null}
          <ArrowIcon icon={cell.rightIcon} size={10} />
          <StrokeSymbol symbol={cell.symbol} />
        </View>
      )
    })}
  </View>
)

const shapes: Record<string, ['circle' | 'square', hasInner: boolean]> = {
  eagle: ['circle', true],
  birdie: ['circle', false],
  bogey: ['square', false],
  doubleBogey: ['square', true],
}

/** Circles or squares around a score, which show it relative to par. */
const StrokeSymbol = ({ symbol }: { symbol?: string | null }) => {
  const known = symbol && Object.hasOwn(shapes, symbol) ? shapes[symbol] : undefined
  if (!known) return null
  const [shape, hasInner] = known
  return (
    <View style={styles.symbol}>
      <View style={getStrokeSymbolStyle(shape, 'large')}>
        {hasInner ? <View style={getStrokeSymbolStyle(shape, 'small')} /> : null}
      </View>
    </View>
  )
}

const getContainerStyle = (theme: Theme) => ({ backgroundColor: theme === 'dark' ? palette.grey : palette.passiveGrey })

const getCellTextStyle = (theme: Theme) => ({ color: theme === 'dark' ? palette.white : palette.darkGrey })

function getStrokeSymbolStyle(shape: 'circle' | 'square', size: 'large' | 'small'): ViewStyle {
  const width = moderateScale(size === 'large' ? 21 : 16)
  return {
    width,
    height: width,
    borderRadius: shape === 'circle' ? width / 2 : 0,
    borderWidth: moderateScale(1.25),
    borderColor: palette.darkGrey,
    alignItems: 'center',
    justifyContent: 'center',
  }
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', borderTopWidth: moderateScale(2), borderColor: palette.white },
  cell: { height: moderateScale(28), flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  symbol: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
