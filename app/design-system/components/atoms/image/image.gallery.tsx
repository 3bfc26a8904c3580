import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { Text } from '../text'
import { Image } from './image'

export default () => (
  <>
    <Sample name="Cover, contain, stretch in a square">
      {(['cover', 'contain', 'stretch'] as const).map((resizeMode) => (
        <Image
          key={resizeMode}
          source={PICTURE}
          resizeMode={resizeMode}
          style={{ width: 90, height: 90, backgroundColor: '#F1F1F1' }}
        />
      ))}
    </Sample>
    <Sample name="In its own proportions">
      <Image source={PICTURE} withAspectRatio style={{ width: '100%' }} />
    </Sample>
    <Sample name="With something over it; absent; broken">
      <Image source={PICTURE} style={{ height: 80, borderRadius: 12, overflow: 'hidden' }}>
        <Text text="Saturday, 8 pm" color="white" fontPreset="BODY_BOLD" style={{ margin: 12 }} />
      </Image>
      <Image />
      <Image source="data:image/png;base64,AA==" withAspectRatio style={{ width: 90 }} />
    </Sample>
  </>
)
