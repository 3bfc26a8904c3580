import { palette } from 'app/theme/design-system'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Text } from '../text'
import { PressableOpacity } from './pressable-opacity'

const card = { padding: 16, borderRadius: 12, backgroundColor: palette.passiveGrey }

export default function PressableOpacityGallery() {
  const [pressed, setPressed] = useState('nothing')
  return (
    <Sample name={`Pressed: ${pressed}`}>
      <PressableOpacity style={card} onPress={() => setPressed('card')}>
        <Text text="A card that holds a button" />
        <PressableOpacity style={{ paddingTop: 12 }} onPress={() => setPressed('button in the card')}>
          <Text text="The button" color="tolvaBlue" />
        </PressableOpacity>
      </PressableOpacity>
      <PressableOpacity style={[card, { opacity: 0.5 }]} onPress={() => setPressed('half clear')}>
        <Text text="Half clear at rest" />
      </PressableOpacity>
      <PressableOpacity style={card} disabled onPress={() => setPressed('a disabled one')}>
        <Text text="Disabled" />
      </PressableOpacity>
      <PressableOpacity
        style={[card, { alignSelf: 'center', marginTop: 40 }]}
        hitSlop={30}
        onPress={() => setPressed('beside its edge, or on it')}
      >
        <Text text="Answers 30 points around" />
      </PressableOpacity>
    </Sample>
  )
}
