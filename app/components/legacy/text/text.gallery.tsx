import { themePalette } from 'app/theme'
import { Sample } from 'gallery/sample'
import { View } from 'react-native'
import { Text } from './text'
import { presets, type TextPreset } from './text.presets'

const names = Object.keys(presets) as TextPreset[]

export default () => (
  <>
    <Sample name="Presets">
      {names.map((preset) => (
        <View key={preset} style={presets[preset].color === '#ffffff' && { backgroundColor: themePalette.tolvaBlue }}>
          <Text preset={preset} text={`${preset}: Who is up for a late game?`} />
        </View>
      ))}
    </Sample>
    <Sample name="Weights; overrides; a link inside a text">
      {(['300', '500', 'bold', '900'] as const).map((weight) => (
        <Text key={weight} preset="text" weight={weight} text={`Weight ${weight}`} />
      ))}
      <Text
        preset="text"
        size={24}
        color={themePalette.orange}
        letterSpacing={2}
        underline
        tx="common.done"
        appendText="!"
      />
      <Text preset="text" text="Continue if you agree to ">
        <Text preset="text" weight="bold" color={themePalette.tolvaBlue} text="our terms" onPress={() => {}} />
      </Text>
    </Sample>
  </>
)
