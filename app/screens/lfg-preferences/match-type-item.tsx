import { Text } from 'app/components/legacy/text'
import { Image } from 'app/design-system/components/atoms/image'
import type { LFGOption } from 'app/models/records/lfg-option'
import { themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

interface Props {
  option: LFGOption
  /** Whether any match type is selected, which dims the others. */
  hasSelection: boolean
  forceSelected?: boolean
}

export const MatchTypeItem = observer(({ option, hasSelection, forceSelected = false }: Props) => {
  const isSelected = forceSelected || option.value
  return (
    <View style={[styles.tile, isSelected && styles.selected, hasSelection && !isSelected && styles.dimmed]}>
      {option.imgUrl ? <Image source={option.imgUrl} tintColor={themePalette.grey5} style={styles.icon} /> : null}
      <Text
        text={option.label}
        align="center"
        style={styles.label}
        numberOfLines={2}
        allowFontScaling={false}
        weight={isSelected ? 'medium' : 'normal'}
        color={isSelected ? themePalette.tolvaBlue : themePalette.black}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  tile: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: themePalette.grey,
    borderRadius: 10,
  },
  selected: { borderWidth: 2, borderColor: themePalette.tolvaBlue },
  dimmed: { opacity: 0.5 },
  icon: { width: 30, height: 30 },
  /** Not scaled, as the tile isn't: "Deathmatch" just fits. */
  label: { fontSize: 14 },
})
