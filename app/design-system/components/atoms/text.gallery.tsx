import { FONT_FAMILIES, FONT_PRESETS, type FontPreset } from 'app/theme/typography'
import { Sample } from 'gallery/sample'
import { Text } from './text'

const LONG = 'Who is up for a late game tonight? I have room for two more, and the voice channel is already open.'

const presets = Object.keys(FONT_PRESETS) as FontPreset[]

export default () => (
  <>
    {Object.values(FONT_FAMILIES).map((family) => (
      <Sample key={family} name={family}>
        {presets
          .filter((preset) => FONT_PRESETS[preset].family === family)
          .map((preset) => (
            <Text key={preset} text={preset} fontPreset={preset} />
          ))}
      </Sample>
    ))}
    <Sample name="Wraps; cut after two lines; right">
      <Text text={LONG} fontPreset="SUBBODY_BOOK" />
      <Text text={LONG} fontPreset="SUBBODY_BOOK" numberOfLines={2} color="darkGrey" />
      <Text text="1,204 points" fontPreset="SUBBODY_MEDIUM" textAlign="right" />
    </Sample>
    <Sample name="Texts in a text; from the catalogue; nothing set">
      <Text fontPreset="SUBBODY_BOOK">
        <Text text="nightowl " fontFamily="bold" />
        <Text text="is looking for players " />
        <Text text="see who" color="tolvaBlue" onPress={() => {}} />
      </Text>
      <Text tx="common.somethingWentWrong" text="never seen" fontPreset="SMALL_BOOK" color="cherryRed" />
      <Text text="Neither preset nor size" />
      <Text text="Larger by its style" style={{ fontSize: 40 }} />
    </Sample>
  </>
)
