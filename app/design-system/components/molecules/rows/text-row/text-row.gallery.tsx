import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { SpacerRow } from '../spacer-row'
import { TextRow } from './text-row'

const LONG = 'The friendly and rather long-winded community of evening players'

export default () => {
  const [presses, setPresses] = useState(0)
  const press = () => setPresses(presses + 1)
  return (
    <Sample name="A menu with a spacer in it; the last row is only read" style={{ marginHorizontal: -16 }}>
      <TextRow titleText="mira" subTitleText="Edit profile" rightIcon="grayCarrot" onPress={press} />
      <SpacerRow />
      <TextRow titleText="Pressed" rightText={String(presses)} rightIcon="grayCarrot" onPress={press} />
      <TextRow
        leftImgSource={PICTURE}
        titleText={LONG}
        subTitleText={LONG}
        rightText="New"
        rightIcon="grayCarrot"
        onPress={press}
      />
      <TextRow titleText="Disabled" rightIcon="grayCarrot" onPress={press} disabled />
      <TextRow titleText={LONG} titleNumberOfLines={0} titleColor="alertRed" rightText="Off" />
    </Sample>
  )
}
