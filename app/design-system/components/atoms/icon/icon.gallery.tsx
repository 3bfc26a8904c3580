import { Sample } from 'gallery/sample'
import { StyleSheet, View } from 'react-native'
import { Text } from '../text'
import { Icon } from './icon'
import * as sets from './icon-sets'
import type { IconKey } from './icons'

export default () => (
  <>
    <Sample name="Sizes and tints" row>
      <Icon icon="controller" size={14} />
      <Icon icon="controller" />
      <Icon icon="controller" size={48} color="tolvaBlue" />
      <Icon icon="controller" size={48} color="#3c3c43" />
      <Icon icon="controller" style={{ tintColor: 'orange', opacity: 0.5 }} />
      <Icon icon={'missing' as IconKey} />
    </Sample>
    {Object.entries(sets).map(([set, pictures]) => (
      <Sample key={set} name={set} row>
        {Object.keys(pictures).map((key) => (
          <View key={key} style={styles.cell}>
            <Icon icon={key as IconKey} />
            <Text text={key} fontPreset="TINY_BOOK" numberOfLines={1} />
          </View>
        ))}
      </Sample>
    ))}
  </>
)

const styles = StyleSheet.create({ cell: { width: 80, alignItems: 'center' } })
