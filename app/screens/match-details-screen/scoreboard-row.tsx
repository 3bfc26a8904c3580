import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { ownColors } from 'app/platform/accessibility/own-colors'
import { themePalette } from 'app/theme'
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

export const ROW_HEIGHT = 46

interface Props {
  /** The team's colour. */
  color: string
  isSelected: boolean
  /** Names the team for screen readers. */
  team?: string
  markColor?: string
  onPress: () => void
}

/** One player; the selected one is framed. */
export const ScoreboardRow = ({
  color,
  isSelected,
  team,
  markColor = themePalette.tolvaBlue,
  onPress,
  children,
}: PropsWithChildren<Props>) => (
  <PressableOpacity
    role="button"
    aria-selected={isSelected}
    accessibilityHint={team}
    activeOpacity={0.7}
    onPress={onPress}
    style={[styles.row, { backgroundColor: color }]}
  >
    <View style={[styles.team, { backgroundColor: color }]} />
    {children}
    {isSelected ? (
      <View style={[styles.frame, { borderColor: markColor }]}>
        <View style={[styles.dot, { backgroundColor: markColor }]} />
      </View>
    ) : null}
  </PressableOpacity>
)

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  /** Visible only if the system's forced colours replace the row's background. */
  team: { ...ownColors, position: 'absolute', top: 0, bottom: 0, left: 0, width: 8 },
  frame: { ...StyleSheet.absoluteFill, justifyContent: 'center', borderWidth: 2, pointerEvents: 'none' },
  dot: { ...ownColors, width: 10, height: 10, marginLeft: 1, borderRadius: 5 },
})
