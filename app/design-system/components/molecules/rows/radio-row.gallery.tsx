import { palette } from 'app/theme/design-system'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { RadioRow } from './radio-row'
import { SwitchRow } from './switch-row'

const audiences = [
  { value: 'all', titleText: 'Everyone' },
  { value: 'friends', titleText: 'Friends', subTitleText: 'People you have accepted' },
  { value: 'none', titleText: 'Nobody, not even the ones who have been here from the very first day' },
]

export default () => {
  const [audience, setAudience] = useState('all')
  const [isOn, setIsOn] = useState(true)
  return (
    <>
      <Sample name="RadioRow: with a title; with icons on the left and long texts" style={{ marginHorizontal: -16 }}>
        <RadioRow titleText="Who may comment" sections={audiences} selectedValue={audience} onChange={setAudience} />
        <RadioRow
          sections={audiences}
          selectedValue={audience}
          onChange={setAudience}
          sectionFontPreset="SUBBODY_BOOK"
          sectionNumberOfLines={0}
          iconPosition="LEFT"
          selectedIcon="check"
          selectedIconSize={18}
          selectedIconStyle={{ tintColor: palette.tolvaBlue }}
          unselectedIcon="blueRing"
          unselectedIconSize={18}
          unselectedIconStyle={{ tintColor: palette.tolvaBlue }}
        />
      </Sample>
      <Sample name="SwitchRow: live; only the row reacts" style={{ marginHorizontal: -16 }}>
        <SwitchRow value={isOn} onChange={setIsOn} titleText="Friend requests" subTitleText="Tell me at once" />
        <SwitchRow value={isOn} disableTouches onPress={() => setIsOn(!isOn)} titleText="Public profile" />
      </Sample>
    </>
  )
}
