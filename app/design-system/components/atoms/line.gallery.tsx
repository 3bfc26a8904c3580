import { Sample } from 'gallery/sample'
import { View } from 'react-native'
import { Line } from './line'

export default () => (
  <Sample name="Across; upright; with a style of its own">
    <Line />
    <View style={{ height: 30 }}>
      <Line preset="verticalSeperator" />
    </View>
    <Line preset="slider" style={{ height: 4, width: 60, borderRadius: 2, backgroundColor: '#3C68AE' }} />
  </Sample>
)
