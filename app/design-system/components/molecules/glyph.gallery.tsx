import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { View } from 'react-native'
import { IconButton } from '../atoms/icon-button'
import { Glyph } from './glyph'

const Applause = () => {
  const [count, setCount] = useState(0)
  const [shown, setShown] = useState(false)
  const press = () => {
    setCount(count + 1)
    setShown(true)
    setTimeout(() => setShown(false), 1500)
  }
  return (
    <View style={{ alignItems: 'center', paddingTop: 80 }}>
      <IconButton icon="applaud" size={30} onPress={press} accessibilityLabel="Applaud" />
      <Glyph size={50} text={`+${count}`} shown={shown} verticalOffset={30} />
    </View>
  )
}

export default () => (
  <Sample name="Press the hands">
    <Applause />
  </Sample>
)
