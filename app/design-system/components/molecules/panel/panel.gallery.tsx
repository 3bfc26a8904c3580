import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Avatar } from '../../atoms/avatar'
import { Button } from '../../atoms/button'
import { Text } from '../../atoms/text'
import { Panel } from './panel'

const LONG = 'The friendly and rather long-winded community of evening players'

const Pressed = () => {
  const [presses, setPresses] = useState({ row: 0, icon: 0 })
  return (
    <Panel
      leftIcon="people"
      leftIconSize={24}
      titleText={`Row ${presses.row}, icon ${presses.icon}`}
      rightIcon="x"
      rightIconHitSlop={10}
      rightIconOnPress={() => setPresses({ ...presses, icon: presses.icon + 1 })}
      onPress={() => setPresses({ ...presses, row: presses.row + 1 })}
    />
  )
}

export default () => (
  <>
    <Sample name="Title; with a subtitle; picture and icon">
      <Panel titleText="Badges" />
      <Panel titleText="Language" subTitleText="English" rightIcon="rightCarrot" />
      <Panel leftImgSource={PICTURE} titleText="Night run" subTitleText="Saturday, 8 pm" rightIcon="rightCarrot" />
    </Sample>
    <Sample name="Long texts, cut and whole">
      <Panel leftComponent={<Avatar size={42} altString={LONG} />} titleText={LONG} subTitleText={LONG} rightIcon="x" />
      <Panel
        titleText={LONG}
        titleNumberOfLines={0}
        subTitleText={LONG}
        subTitleNumberOfLines={0}
        subTitleColor="grey"
      />
    </Sample>
    <Sample name="Footer, components on both sides; only a subtitle; a middle of its own; dimmed">
      <Panel
        leftComponent={<Avatar size={42} altString="Red Fox" />}
        rightComponent={<Button preset="cta_small" text="Join" />}
        titleText="Red Fox"
        titleFontPreset="SUBBODY_MEDIUM"
        subTitleText="3 of 5 are here"
        footerComponent={<Text text="Voice is on" fontPreset="TINY_BOOK" color="onlineGreen" />}
      />
      <Panel subTitleText="Nothing but this" />
      <Panel
        titleText="Not seen"
        middleComponent={<Text text="Something else" style={{ flex: 1 }} />}
        rightIcon="info"
      />
      <Panel
        leftComponent={<Avatar size={42} source={PICTURE} altString="Red Fox" />}
        titleText="Red Fox"
        containerStyle={{ opacity: 0.5 }}
        onPress={() => {}}
      />
    </Sample>
    <Sample name="The row and its icon are pressed apart">
      <Pressed />
    </Sample>
  </>
)
