import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { MultiSelectList } from './multi-select-list'

const reasons = [
  { id: 'spam', titleText: 'Spam' },
  { id: 'fake', titleText: 'Suspicious account', subTitleText: 'Pretends to be somebody else' },
  { id: 'other', titleText: 'Something that none of the reasons above says well enough to be found' },
]

export default () => {
  const [one, setOne] = useState(['fake'])
  const [several, setSeveral] = useState<string[]>([])
  return (
    <>
      <Sample name="One choice, which can be taken back; titles of two lines" style={{ marginHorizontal: -16 }}>
        <MultiSelectList
          items={reasons}
          selectedItems={one}
          setSelectedItems={setOne}
          singleSelect
          titleNumberOfLines={2}
        />
      </Sample>
      <Sample name="Several, with icons of its own" style={{ marginHorizontal: -16 }}>
        <MultiSelectList
          items={reasons}
          selectedItems={several}
          setSelectedItems={setSeveral}
          titleFontPreset="SUBBODY_MEDIUM"
          selectedIcon={{ icon: 'checkLine', size: 14 }}
          deselectedIcon={{ icon: 'lonePlus', size: 14 }}
        />
      </Sample>
    </>
  )
}
