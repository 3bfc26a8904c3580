import { InNavigator } from 'gallery/in-navigator'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { AddPeopleScreen } from './add-people-screen'

const people = ['nightowl', 'Red Fox', 'TheLongestNameThatAnybodyEverTook', 'Mira', 'Jonas'].map((username, place) => ({
  id: username,
  username,
  profilePicUrl: place % 2 ? PICTURE : null,
}))
const wait = () => new Promise<void>((done) => setTimeout(done, 1000))

export default () =>
  [true, false].map((showDone) => (
    <Sample
      key={String(showDone)}
      name={showDone ? 'Confirmed by "Done"' : 'By the way back'}
      height={420}
      style={{ marginHorizontal: -16 }}
    >
      <InNavigator>
        <AddPeopleScreen showDone={showDone} fetchData={async () => people} friendsSelected={wait} />
      </InNavigator>
    </Sample>
  ))
