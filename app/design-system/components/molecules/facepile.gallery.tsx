import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { Facepile } from './facepile'

const people = ['anna lopez', 'ben', 'kim c', 'dora', 'emil'].map((name, index) => ({
  id: name,
  name,
  img_url: index === 1 ? PICTURE : null,
}))

export default () => (
  <Sample name="One, three, five; smaller; nobody">
    <Facepile people={people.slice(0, 1)} />
    <Facepile people={people.slice(0, 3)} />
    <Facepile people={people} />
    <Facepile people={people} iconSize={26} maxPeople={4} />
    <Facepile people={[]} />
  </Sample>
)
