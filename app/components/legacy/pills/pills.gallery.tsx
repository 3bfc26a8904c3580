import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Pills } from './pills'

const names = ['All', 'Ranked', 'Just chatting', 'Custom games of the week', 'Arcade', 'Co-op', 'Story']
const all = names.map((text) => ({ key: text, text }))

export default () => {
  const [selected, setSelected] = useState(1)
  const [people, setPeople] = useState(all)
  return (
    <>
      <Sample name="One to select, in a line that scrolls">
        <Pills pills={all} selectedPillIndex={selected} onPillSelected={setSelected} />
      </Sample>
      <Sample name="Wrapped; a press removes">
        <Pills
          pills={people}
          rightIcon="x"
          wrapPills
          onPillSelected={(index) => setPeople(people.filter((_, place) => place !== index))}
        />
      </Sample>
    </>
  )
}
