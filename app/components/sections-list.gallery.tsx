import { Sample } from 'gallery/sample'
import { ObjectListItem } from './object-list-item'
import { SectionsList } from './sections-list'

const players = Array.from({ length: 300 }, (_, place) => ({ id: place, title: `player ${place + 1}` }))

const sections = [
  { title: 'Leaders', data: [{ id: 1, title: 'nightowl' }] },
  { title: 'Moderators', data: [] },
  { title: 'Members', data: players },
]

export default () => (
  <Sample name="Titled groups, one of them empty" height={420}>
    <SectionsList sections={sections} renderItem={({ item }) => <ObjectListItem item={item} rightIcon="" />} />
  </Sample>
)
