import { checkMark } from 'app/components/game-select-icon/assets'
import { Text } from 'app/components/legacy/text'
import { Image } from 'app/design-system/components/atoms/image'
import type { LFGOption } from 'app/models/records/lfg-option'
import { useFittedLine } from 'app/platform/views/fitted-line'
import { themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

export const AGENT_WIDTH = 66

interface Props {
  agent: LFGOption
  /** The maximum number of agents is selected. */
  isFull: boolean
  roleIcon?: string
}

export const AgentItem = observer(({ agent, isFull, roleIcon }: Props) => (
  <View style={[styles.cell, isFull && !agent.value && styles.dimmed]}>
    <View>
      <Image source={agent.imgUrl} style={[styles.portrait, agent.value && styles.selected]} />
      {roleIcon ? (
        <View style={styles.role}>
          <Image source={roleIcon} tintColor={themePalette.white} style={styles.roleIcon} />
        </View>
      ) : null}
      {agent.value ? <Image source={checkMark} style={styles.mark} /> : null}
    </View>
    <Text
      {...useFittedLine()}
      text={agent.label}
      size={14}
      align="center"
      numberOfLines={1}
      maxFontSizeMultiplier={1.1}
      color={agent.value ? themePalette.tolvaBlue : themePalette.black}
    />
  </View>
))

const styles = StyleSheet.create({
  cell: { width: AGENT_WIDTH, alignItems: 'center', gap: 4 },
  dimmed: { opacity: 0.5 },
  portrait: { width: 57, height: 57, borderRadius: 10, borderWidth: 1, borderColor: themePalette.grey },
  selected: { borderWidth: 2, borderColor: themePalette.tolvaBlue },
  role: {
    position: 'absolute',
    left: 2,
    bottom: 2,
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: 'rgba(0, 0, 0, 0.72)',
  },
  roleIcon: { width: 10, height: 10 },
  mark: { position: 'absolute', top: -6, right: -6, width: 20, height: 20 },
})
