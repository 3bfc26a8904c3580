import { Sample } from 'gallery/sample'
import { Text } from '../text'
import { EdgeGradient } from './edge-gradient'

const LONG = 'Who is up for a late game tonight? I have room for two more, and the voice channel is already open. '

export default () => (
  <>
    <Sample name="Bottom; with a buffer; half faded">
      <EdgeGradient containerStyle={{ height: 90, overflow: 'hidden' }}>
        <Text text={LONG.repeat(2)} />
      </EdgeGradient>
      <EdgeGradient size={60} bufferSize={30} containerStyle={{ height: 90, overflow: 'hidden' }}>
        <Text text={LONG.repeat(2)} />
      </EdgeGradient>
      <EdgeGradient style={{ opacity: 0.5 }} containerStyle={{ height: 90, overflow: 'hidden' }}>
        <Text text={LONG.repeat(2)} />
      </EdgeGradient>
    </Sample>
    <Sample name="Right, on grey">
      <EdgeGradient
        position="right"
        size={100}
        startColor="#F1F1F100"
        endColor="#F1F1F1"
        containerStyle={{ backgroundColor: '#F1F1F1', overflow: 'hidden' }}
      >
        <Text text={LONG} numberOfLines={1} style={{ width: 700 }} />
      </EdgeGradient>
    </Sample>
  </>
)
