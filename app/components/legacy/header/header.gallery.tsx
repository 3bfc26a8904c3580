import { themePalette } from 'app/theme'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { HeaderControlButton } from '../header-control-button'
import { Text } from '../text'
import { Header } from './header'

const LONG = 'The Midnight Gamers of the Northern Islands'

export default () => (
  <>
    <Sample name="Title between controls" style={{ marginHorizontal: -16 }}>
      <Header headerShadow titleStylePreset="title" headerText="Settings" leftIcon="back" rightTx="common.done" />
      <Header
        headerShadow
        titleStylePreset="title"
        headerText={LONG}
        leftText="Cancel"
        rightText="Save"
        rightDisabled
      />
      <Header
        headerShadow
        titleStylePreset="title"
        headerText="Chats"
        profilePicUri={PICTURE}
        altLetter="Lena"
        rightIcon="newMessage"
      />
      <Header
        headerShadow
        titleStylePreset="title"
        headerText="Chats"
        leftImageSrc="data:image/png;base64,AA=="
        leftButtonAccessibilityLabel="Profile"
      />
      <Header headerShadow titleStylePreset="title" headerText="Friends" leftIcon="back">
        <Text preset="fieldLabel" text="What stands under the row" />
      </Header>
    </Sample>
    <Sample name="Control buttons" row style={{ gap: 12 }}>
      <HeaderControlButton type="defaultControl" icon="back" iconColor={themePalette.tolvaBlue} text="Settings" />
      <HeaderControlButton type="border" icon="message" />
      <HeaderControlButton type="border" icon="message" alertNumber={7} />
      <HeaderControlButton type="border" icon="message" alertNumber={100} />
      <HeaderControlButton type="borderLong" text="Create event" />
    </Sample>
  </>
)
