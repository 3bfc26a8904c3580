import { TextWithEntitiesModel } from 'app/models/records/text-with-entities'
import { Sample } from 'gallery/sample'
import { observable } from 'mobx'
import { observer } from 'mobx-react-lite'
import { ScrollView } from 'react-native'
import { Avatar } from '../../atoms/avatar'
import { Text } from '../../atoms/text'
import { TextWithEntities } from '../../atoms/text-with-entities'
import { Panel } from '../panel'
import { MentionsContext } from './mentions'
import { TextWithEntitiesInput } from './text-with-entities-input'

const people = ['ana', 'nightowl', 'redfox', 'the_friendly_evening_player'].map((username) => ({
  id: username,
  username,
}))

const mentions = observable({
  mentionsViewVisible: false,
  selectedResult: null as { id: string; username: string } | null,
  query: '',
  activeIndex: -1,
  moveActive: () => false,
  selectActive: () => false,
  showMentionsView() {
    mentions.mentionsViewVisible = true
  },
  hideMentionsView() {
    mentions.mentionsViewVisible = false
    mentions.selectedResult = null
  },
  search(query: string) {
    mentions.query = query
  },
  choose(person: { id: string; username: string }) {
    mentions.selectedResult = person
  },
})

const MentionsView = observer(() => (
  <ScrollView keyboardShouldPersistTaps="always">
    {people
      .filter(({ username }) => username.startsWith(mentions.query))
      .map((person) => (
        <Panel
          key={person.id}
          leftComponent={<Avatar size={30} altString={person.username} />}
          titleText={person.username}
          titleFontSize="subBody"
          onPress={() => mentions.choose(person)}
        />
      ))}
  </ScrollView>
))

const empty = TextWithEntitiesModel.create({})
const draft = TextWithEntitiesModel.create({
  text: 'gg @ana! Again tonight at twitch.tv/nightowl?\nBring a friend, there is room for two more.',
  entities: [
    { type: 'user', range: { start: 3, end: 7 }, data: { user_id: 'ana' } },
    { type: 'link', range: { start: 26, end: 44 }, data: { url: 'twitch.tv/nightowl' } },
  ],
})
const small = TextWithEntitiesModel.create({ text: draft.text })

export default () => (
  <MentionsContext value={{ mentions, MentionsView }}>
    <Sample name="Empty; type @ to mention, twitch.tv and a space to link" style={{ minHeight: 280 }}>
      <TextWithEntitiesInput
        textWithEntities={empty}
        placeholder="What are you playing?"
        textProps={{ fontPreset: 'SUBBODY_BOOK' }}
        useInlineMentionsContainer
      />
    </Sample>
    <Sample name="A draft, and below it what will be posted" style={{ minHeight: 340 }}>
      <TextWithEntitiesInput accessibilityLabel="Draft" textWithEntities={draft} useInlineMentionsContainer />
      <TextWithEntities textWithEntities={draft} />
    </Sample>
    <Sample name="No higher than three lines, with something on both sides">
      <TextWithEntitiesInput
        accessibilityLabel="Comment"
        textWithEntities={small}
        textProps={{ fontPreset: 'SUBBODY_BOOK' }}
        leftComponent={<Avatar size={24} altString="Red Fox" />}
        rightComponent={<Text text="Send" color="tolvaBlue" fontPreset="SUBBODY_MEDIUM" />}
        containerStyle={{ gap: 12, padding: 8, borderRadius: 12, backgroundColor: '#F1F1F1' }}
        inputStyle={{ maxHeight: 58 }}
      />
    </Sample>
  </MentionsContext>
)
