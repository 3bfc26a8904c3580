import { Sample } from 'gallery/sample'
import { TextWithLinks } from './text-with-links'

const open = () => {}

export default () => (
  <Sample name="Sections that lead somewhere, in one flowing text">
    <TextWithLinks
      fontPreset="SMALL_BOOK"
      color="grey"
      sections={[
        { tx: 'discoverScreen.friendOf' },
        { text: 'Red Fox', onPress: open },
        ', ',
        { text: 'the friendly evening player', onPress: open },
        ' and ',
        { tx: 'discoverScreen.othersCount', txOptions: { count: 12 }, onPress: open },
      ]}
    />
  </Sample>
)
