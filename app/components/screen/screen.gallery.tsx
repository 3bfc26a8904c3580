import { themePalette } from 'app/theme'
import { InNavigator } from 'gallery/in-navigator'
import { Sample } from 'gallery/sample'
import { Header } from '../legacy/header'
import { Text } from '../legacy/text'
import { TextField } from '../legacy/text-field'
import { Screen } from './screen'

const LINES = Array.from({ length: 30 }, (_, index) => `Line ${index + 1}`)

export default () => (
  <>
    <Sample name="Fixed; a touch outside closes the keyboard" height={260}>
      <InNavigator>
        <Screen keyboardDismissOnTapOutside statusBarColor={themePalette.white}>
          <Header headerShadow titleStylePreset="title" headerText="Settings" leftIcon="back" />
          <TextField placeholder="Type here" />
        </Screen>
      </InNavigator>
    </Sample>
    <Sample name="Scrolling, with the create button" height={260}>
      <InNavigator>
        <Screen
          preset="scroll"
          screenOverlayOptions={{ showCreateButton: true }}
          backgroundColor={themePalette.grey7}
          style={{ padding: 16 }}
        >
          {LINES.map((line) => (
            <Text key={line} preset="text" text={line} />
          ))}
        </Screen>
      </InNavigator>
    </Sample>
  </>
)
