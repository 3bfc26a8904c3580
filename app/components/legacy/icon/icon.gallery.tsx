import type { IconSet } from 'app/design-system/components/atoms/icon'
import { themePalette } from 'app/theme'
import { Sample } from 'gallery/sample'
import { StyleSheet, View } from 'react-native'
import { Text } from '../text'
import { Icon } from './icon'
import { type IconName, icons } from './icons'

const names = Object.keys(icons) as IconName[]
const pictures: IconSet = icons

export default () => (
  <>
    <Sample name="Sizes and tints" row>
      <Icon icon="gameController" />
      <Icon icon="gameController" size={40} color={themePalette.orange} />
      <Icon icon="back" style={{ height: 12, tintColor: themePalette.silver, transform: [{ rotate: '180deg' }] }} />
    </Sample>
    <Sample name={`All ${names.length}`} row>
      {names.map((icon) => (
        <View key={icon} style={[styles.cell, pictures[icon]?.fill === themePalette.white && styles.dark]}>
          <Icon icon={icon} />
          <Text preset="footer" text={icon} numberOfLines={1} />
        </View>
      ))}
    </Sample>
  </>
)

const styles = StyleSheet.create({
  cell: { width: 64, height: 48, alignItems: 'center', justifyContent: 'space-between' },
  dark: { backgroundColor: themePalette.offBlack },
})
